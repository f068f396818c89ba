/*
 * Builds small content folders from text sources and checks the bundles, lists and mistakes that
 * come out. Most tests write their sources into a temporary ContentFolder, call Build, which
 * returns the mistakes, and then load bundles and read them with the same classes as the game.
 * Many sources refer to others, so an unresolved name is a mistake like a syntax error is. The
 * engine host lives as long as the test, since loading and playing need it. Expected numbers
 * follow from the source texts, so change both together.
 */
using System.Text.Json;

namespace Game.Tests.Content;

[Trait("Takes", "long")]
public sealed class BuilderTests : IDisposable
{
    /// <summary>
    /// The fill is a placeholder for a tone, with gold as the default, so one drawing can give
    /// several pictures. The border of 3 and 2 comes back as sprite border (3, 2, 3, 2) in the view
    /// test.
    /// </summary>
    private const string Plate = """<svg xmlns="http://www.w3.org/2000/svg" width="12" height="8" data-tone="gold" data-border="3,2"><rect width="12" height="8" fill="{tone}"/></svg>""";

    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose() => host.Dispose();

    [Fact]
    public void BuildsOnlyWhatChanged()
    {
        using var folder = new ContentFolder(("tables/WenZiRGB.txt", "id | rgb\n1 | a"), ("texts/a.txt", "7 seven"));
        Assert.Empty(folder.Build());
        // Must be read before the next Build, which replaces the count. One table and one text
        // already give more than one bundle, as the last check demands.
        var first = folder.BuiltCount;

        Assert.Empty(folder.Build());
        Assert.Equal(0, folder.BuiltCount);

        folder.Write("texts/a.txt", "7 seven\n8 eight");
        Assert.Empty(folder.Build());
        // Only the texts changed, so the bundle of the table must not be built again.
        Assert.Equal(1, folder.BuiltCount);
        Assert.True(first > 1);
    }

    [Fact]
    public void MendsWhatWasDamaged()
    {
        using var folder = new ContentFolder(("tables/WenZiRGB.txt", "id | rgb\n1 | a"));
        folder.Build();
        // Taken before the damage, so that the repaired list can be compared with a sound one.
        var map = folder.ReadList("abmap.txt");
        File.WriteAllText(Path.Combine(folder.OutputPath, "assets/windows/data/wenzirgb.vbnd"), "rotten");
        File.WriteAllText(Path.Combine(folder.OutputPath, "StreamingAssets/abmap.txt"), "{");
        Assert.Empty(folder.Build());
        // Just the rotten bundle counts as built. The broken list is written again with the same
        // content.
        Assert.Equal((1, map), (folder.BuiltCount, folder.ReadList("abmap.txt")));
        Assert.NotNull(folder.Load("data/wenzirgb"));
    }

    [Fact]
    public void KeepsTheLastGoodBundleUntilAMistakeIsMended()
    {
        using var folder = new ContentFolder(("tables/WenZiRGB.txt", "id | rgb\n1 | a"));
        folder.Build();
        // The id column takes whole numbers, so "one" is a mistake.
        folder.Write("tables/WenZiRGB.txt", "id | rgb\none | a");

        Assert.Single(folder.Build());
        // Built again without a change, because a mistake must be reported every time and not be
        // taken for finished work.
        Assert.Single(folder.Build());
        // The bundle from the first build is still there, so a mistake in a source does not take
        // its content away.
        Assert.NotNull(folder.Load("data/wenzirgb"));

        // Removing the source ends the mistake, and now the bundle has to leave the list too.
        folder.Delete("tables/WenZiRGB.txt");
        Assert.Empty(folder.Build());
        Assert.DoesNotContain("data/wenzirgb.vbnd", folder.ReadList("abmap.txt"));
    }

    /// <summary>
    /// The first case puts a seal into a second folder and thus into another atlas; the pattern
    /// [ab] accepts either atlas in the message. The second makes a seal from the plate shape in
    /// the atlas that has a drawn one already.
    /// </summary>
    [Theory]
    [InlineData("pictures/b/seal.svg", Plate, "seal' stands in atlas/[ab], too")]
    [InlineData("pictures/a.txt", "plate seal", "seal' stands in it twice")]
    public void PicturesOfOneNameAreAMistake(string file, string picture, string mistake)
    {
        using var folder = new ContentFolder(("pictures/a/seal.svg", Plate), ("pictures/shapes/plate.svg", Plate), (file, picture));
        Assert.Matches(mistake, Assert.Single(folder.Build()));
    }

    [Fact]
    public void FilesOfOneNameAreAMistake()
    {
        // The folders and the items differ, but the file name alone must be unique among views.
        using var folder = new ContentFolder(("views/a/cells.txt", "item A size=1x1"), ("views/b/cells.txt", "item B size=1x1"));
        Assert.Contains("another file has this name", Assert.Single(folder.Build()));
    }

    [Fact]
    public void TablesAndTextsReadBackAsTheGameReadsThem()
    {
        // A second header line inside a table changes the columns for the rows below it. "10.."
        // numbers the words that follow it from 10 upwards, so "ten" is 10 and "eleven" is 11. The
        // \n in a text stays a backslash and a letter in the bundle, since the game resolves it
        // when reading.
        using var folder = new ContentFolder(
            ("tables/NPC.txt", "# people\nid | name | position | action\n5 | -3 | 100,0,-250 | idle\nid | turn\n6 | 1"),
            ("tables/RoleCreate.txt", "profession | aiDelay\n4 | 1:101,2:102"),
            ("texts/a.txt", "1 one\\ntwo\n10.. ten eleven"));
        Assert.Empty(folder.Build());

        var people = Read<GameData.NPC_ARRAY>(folder, "data/npc", "cc_NPC").items;
        Assert.Equal((5, -3, "idle"), (people[0].id, people[0].name, people[0].action));
        Assert.Equal([100, 0, -250], people[0].position);
        Assert.Equal((6, 1), (people[1].id, people[1].turn));
        Assert.Equal([(1, 101), (2, 102)], Read<GameData.RoleCreate_ARRAY>(folder, "data/rolecreate", "cc_RoleCreate").items[0].aiDelay.Select(p => (p.key, p.value)));
        Assert.Equal(
            [(1, "one\\ntwo"), (10, "ten"), (11, "eleven")],
            Read<GameData.ChineseData_ARRAY>(folder, "data/chinesedata", "cc_ChineseData").items.Select(t => (t.id, t.content)));
        // A table without any source still gets an asset, but with no bytes, and it stands in a
        // shared bundle.
        Assert.Empty(folder.Load("data/empty").LoadAsset<TextAsset>("cc_Items").Bytes);
    }

    [Fact]
    public void OneLineOfARecipeMakesRowsOfSeveralTables()
    {
        // Two careers times three steps give six rows in each of the first two tables. The let
        // line makes the ids: career 4 and step 1 give 401. pick counts from 1, so career 4 takes
        // the first value, 9, and career 7 the fourth, 8. The second for starts a loop of its own,
        // whose days run across the end of a year.
        using var folder = new ContentFolder(
            ("tables/WenZiRGB.txt", "id | rgb\n1 | plain"),
            ("tables/swords.txt", """
                for career=4,7 step=1..3
                let id = career * 100 + step
                WenZiRGB
                id   | rgb
                {id} | sword_{pick(career-3, 9, 0, 0, 8)}_{step}
                RoleAttr
                id   | lv     | typeId   | atk
                {id} | {step} | {career} | {10 * 1.5 ^ (step - 1)}
                for day=2026-12-31..2027-01-01
                Xing
                familyName
                {day:yyyyMMdd}
                """));
        Assert.Empty(folder.Build());
        Assert.Equal([(1, "plain"), (401, "sword_9_1"), (402, "sword_9_2"), (403, "sword_9_3"), (701, "sword_8_1"), (702, "sword_8_2"), (703, "sword_8_3")],
            Read<GameData.WenZiRGB_ARRAY>(folder, "data/wenzirgb", "cc_WenZiRGB").items.Select(row => (row.id, row.rgb)));
        // The third step is 10 * 1.5 ^ 2 = 22.5, which is rounded up to 23.
        Assert.Equal([10, 15, 23, 10, 15, 23], Read<GameData.RoleAttr_ARRAY>(folder, "data/roleattr", "cc_RoleAttr").items.Select(row => row.atk));
        Assert.Equal([20261231, 20270101], Read<GameData.Xing_ARRAY>(folder, "data/xing", "cc_Xing").items.Select(row => row.familyName));

        // Each line is reported once although the loop passes it twice. The key check also reaches
        // across files: step 1 meets the row with id 1 in the plain table.
        folder.Write("tables/swords.txt", "for step=1..2\nWenZiRGB\nid | rgb\n{step} | {stop}\n{step} | a");
        Assert.Equal(["tables/swords.txt:4: 'stop' in 'stop' is neither a number nor a name", "tables/swords.txt:5: the key 1 stands in tables/WenZiRGB.txt:2 already"], folder.Build());
    }

    [Fact]
    public void ViewsFindTheirPicturesAndTheGameItsLists()
    {
        // The piece sign is a template: its slot marks where the children of a use go, which puts
        // Inner directly below Sign. A mark such as {name} or {color} takes the value from the
        // use, or the default from the piece's first line.
        using var folder = new ContentFolder(
            ("pictures/shapes/plate.svg", Plate),
            ("pictures/common.txt", "plate plate_gold plate_dark tone=shade"),
            ("tables/Audio.txt", "id\n7"),
            ("views/pieces/a.txt", "piece sign color=paper\n  image {name} sprite=plate_gold\n    text Label color={color} \"{text}\"\n    slot"),
            ("views/Hello.txt", """
                view HelloUI type=pop root=top
                  sign Sign at=topright:10,20 size=200x60 sound=7 widget=12 "hi"
                    box Inner
                  box Other
                    +Slider fillRect=@Inner
                  row Days
                    sign Day_ repeat=0-2 "day {n}"
                      box Gift{n}
                """));
        Assert.Empty(folder.Build());
        // The view refers to sprites of this atlas, so the atlas has to be loaded before the view
        // is instantiated.
        folder.Load("atlas/common");
        var view = EngineObject.Instantiate(folder.Load("view/hello").LoadAsset<SceneObject>("HelloUI")).Transform;

        var sign = (RectTransform)view.Find("Sign");
        // Offsets from a corner count inwards: topright:10,20 anchors at (1, 1) and moves by (-10,
        // -20).
        Assert.Equal((new Vector2(1, 1), new Vector2(-10, -20), new Vector2(200, 60)), (sign.AnchorMin, sign.AnchoredPosition, sign.SizeDelta));
        Assert.Equal(new Vector4(3, 2, 3, 2), sign.GetComponent<Image>().Sprite.Border);
        Assert.Equal("hi", sign.Find("Label").GetComponent<Text>().Content);
        // The @ resolves to an object in another branch of the same view, and after instantiation
        // it must point to the copy, not to the prefab.
        Assert.Same(view.Find("Sign/Inner"), view.Find("Other").GetComponent<Slider>().FillRect);

        // repeat=0-2 makes three copies with both ends included, and {n} is filled in names, texts
        // and children alike.
        Assert.Equal(["Day_0", "Day_1", "Day_2"], view.Find("Days").Select(day => day.Name));
        Assert.Equal("day 2", view.Find("Days/Day_2/Label").GetComponent<Text>().Content);
        Assert.NotNull(view.Find("Days/Day_2/Gift2"));

        var names = JsonSerializer.Deserialize<Dictionary<string, string>>(folder.ReadList("resources2json.txt"));
        Assert.Equal(("UGUI/Prefabs/HelloUI", "common", "common;"), (names["HelloUI.prefab"], names["plate_gold"], names["UiAtlas_KEY"]));
        Assert.Equal("""{"HelloUI":"common"}""", folder.ReadList("preload_uibase2json.txt"));
        var row = Assert.Single(Read<GameData.UINameTable_ARRAY>(folder, "data/uinametable", "cc_UINameTable").items);
        Assert.Equal(("HelloUI", 2, 2), (row.name, row.type, row.parent));
        var widget = Assert.Single(Read<GameData.UIWidgetTable_ARRAY>(folder, "data/uinametable", "cc_UIWidgetTable").items);
        // The widget and sound rows come from the view's own line: widget=12 ties the Sign to the
        // view's row, and sound=7 ties audio 7 to that widget.
        Assert.Equal((12, row.id, "Sign"), (widget.id, widget.uiId, widget.widgetName));
        var sound = Assert.Single(Read<GameData.Audio2UI_ARRAY>(folder, "data/uinametable", "cc_Audio2UI").items);
        Assert.Equal((12, 7), (sound.widgetId, sound.audioId));
    }

    [Fact]
    public void EffectsHaveARowABodyAndAFormThatCostsLess()
    {
        // Both effects claim id 7, and an arc has no speed here. The build has to report both
        // mistakes in one go, each with the line where it stands.
        using var folder = new ContentFolder(
            ("textures/fx_dot.svg", Plate),
            ("effects/world/a.txt", """
                effect bolt id=7 with=hook hook=hand time=300 sized
                  bullet radius=0.4
                  sparks burst=3 fine color=gold speed=1,2 fade="0 1, 1 0.5"
                effect other id=7
                  arc picture=dot from=0 to=90 speed=5
                """));
        var mistakes = folder.Build();
        Assert.Contains(mistakes, m => m.Contains("a.txt:4") && m.Contains("bolt"));
        Assert.Contains(mistakes, m => m.Contains("a.txt:5") && m.Contains("speed"));

        // Only the two mistakes are taken out, so the clean build that follows shows that nothing
        // else was wrong.
        folder.Write("effects/world/a.txt", folder.Read("effects/world/a.txt").Replace("other id=7", "other id=8").Replace(" speed=5", ""));
        Assert.Empty(folder.Build());
        var row = Read<GameData.Fx_ARRAY>(folder, "data/fx", "cc_Fx").items[0];
        // The words of the source line become columns: hook is type 3, and the flag sized sets
        // isScaleHit to 1.
        Assert.Equal((7, 3, "hand", 300, 1, "GameEffect/Prefabs/bolt"), (row.id, row.type1, row.hook, row.time, row.isScaleHit, row.path));

        // Loaded ahead of the effects, because one of them draws with this picture.
        folder.Load("texture/fx_dot");
        folder.Load("worldeffect/a");
        var (whole, low) = (AssetBundle.Find<SceneObject>(row.path), AssetBundle.Find<SceneObject>(row.path + "_low"));
        // The cheaper form has one child instead of two, yet it still has the trigger collider, so
        // it can hit like the whole effect.
        Assert.Equal((2, 1), (whole.Transform.ChildCount, low.Transform.ChildCount));
        Assert.True(low.GetComponentInChildren<SphereCollider>(true).IsTrigger);
        // The fade goes in a straight line from 1 to 0.5, so half way through it is 0.75.
        Assert.Equal(0.75f, whole.GetComponentInChildren<ParticleSystem>(true).Fade.Evaluate(0.5f));
    }

    [Fact]
    public void FiguresMoveAsTheirPosesSay()
    {
        // Positions in a skeleton are given in the model's space, not relative to the parent: the
        // hand lies one unit straight below ArmL. Only the right arm is posed. The mirrored clip
        // gives the left arm the same movement half a loop later, and the mirrored ball is bound
        // to both arms.
        using var folder = new ContentFolder(
            ("models/skeletons/stick.txt", "skeleton stick\n  bone Root at=0,0,0\n    bone ArmR at=1,1,0\n    bone ArmL at=-1,1,0\n      node hand at=-1,0,0"),
            ("models/figures/stick.txt", "model stickman skeleton=stick controller=stick\n  part body\n    ball mirror bones=ArmR at=1,0.5,0 size=0.2,1,0.2"),
            ("clips/stick.txt", "clip wave skeleton=stick length=1 loop mirror\n  pose 0 ArmR=90,0,0\n  pose 0.25 ArmR=0,0,0\ncontroller stick wave"));
        Assert.Empty(folder.Build());
        // The figure refers to meshes and clips in these bundles, so they must be there before it
        // is instantiated.
        foreach (var bundle in (string[])["model/parts", "clip/stick"])
        {
            folder.Load(bundle);
        }
        var figure = EngineObject.Instantiate(folder.Load("model/stick").LoadAsset<SceneObject>("stickman"));
        var animator = figure.GetComponentInChildren<Animator>();
        animator.Play("wave", 0.5f);
        // Advancing by 0 applies the pose of the chosen moment without moving on from it.
        animator.Advance(0);

        var hand = figure.Transform.Find("model/Root/ArmL/hand");
        // At half time ArmL has the pose that ArmR has at 0, a turn of 90 degrees about X. It
        // swings the hand from below the shoulder to (-1, 1, -1).
        Assert.True(Vector3.Distance(new Vector3(-1, 1, -1), hand.Position) < 1e-3f, $"{hand.Position}");
        // The source names one bone, so finding two bones in the mesh shows that the weights were
        // mirrored along with the shape.
        Assert.Equal(2, figure.GetComponentInChildren<SkinnedMeshRenderer>().Mesh.Weights.Select(w => w.Bone0).Distinct().Count());
    }

    /// <summary>
    /// A leg of three bones below a body, with heights measured from the ground: the foot rests at
    /// 0.1. The limb line lets clips place the foot by the name step, and the bones above it
    /// follow.
    /// </summary>
    private const string Leg = """
        skeleton leg
          bone Body at=0,0,0
            bone Hips at=0,1,0
              bone Thigh at=0,1,0
                bone Shin at=0,0.5,0.01
                  bone Foot at=0,0.1,0
          limb step stands bones=Thigh,Shin,Foot
        """;

    [Fact]
    public void FeetStayWhereTheyAreWhileTheBodyMoves()
    {
        // Hips@ shifts the hips and Hips turns them, while step stays at 0.2 in front in both
        // poses. The effect table needs row 7 because the attack state refers to it.
        using var folder = new ContentFolder(
            ("models/skeletons/leg.txt", Leg),
            ("tables/Effect.txt", "id\n7"),
            ("models/figures/leg.txt", "model walker skeleton=leg controller=leg\n  part body\n    ball bones=Hips at=0,1,0"),
            ("clips/leg.txt", "clip bow skeleton=leg length=1\n  pose 0 step=0,0,0.2 Hips@=0,-0.1,0\n  pose 1 step=0,0,0.2 Hips@=0,-0.4,0.3 Hips=40,0,0\n  call 0.5 Effect whole=1\ncontroller leg\n  state attack1 clip=bow effect=7"));
        Assert.Empty(folder.Build());
        folder.Load("model/parts");
        var clips = folder.Load("clip/leg");
        var animator = EngineObject.Instantiate(folder.Load("model/leg").LoadAsset<SceneObject>("walker")).GetComponentInChildren<Animator>();
        // 0.13, 0.4 and 0.77 lie between the two poses, where blending the bone angles alone would
        // let the foot drift.
        foreach (var time in (float[])[0, 0.13f, 0.4f, 0.77f, 1])
        {
            var foot = FootAt(animator, "attack1", time);
            // The goal is the foot's rest position (0, 0.1, 0) plus the step of 0.2 forwards.
            Assert.True(Vector3.Distance(new Vector3(0, 0.1f, 0.2f), foot) < 0.01f, $"{time}: {foot}");
        }
        Assert.Equal([7], XUtility.GetActionEffects(clips.LoadAsset<AnimationController>("leg"), "attack1"));
    }

    [Fact]
    public void FeetOfRunnersGoBackWithTheGround()
    {
        // The tread starts at 0.4 s and lasts 0.2 s in a loop of 0.5 s, so it runs over the loop's
        // end into the next round.
        using var folder = new ContentFolder(
            ("models/skeletons/leg.txt", Leg),
            ("models/figures/leg.txt", "model walker skeleton=leg controller=leg\n  part body\n    ball bones=Hips at=0,1,0"),
            ("clips/leg.txt", "clip hop skeleton=leg length=0.5 loop\n  pose 0 Hips@=0,-0.1,0\n  tread step from=0.4 time=0.2 speed=2 lift=0.2\ncontroller leg\n  state run clip=hop"));
        Assert.Empty(folder.Build());
        folder.Load("model/parts");
        folder.Load("clip/leg");
        var animator = EngineObject.Instantiate(folder.Load("model/leg").LoadAsset<SceneObject>("walker")).GetComponentInChildren<Animator>();
        foreach (var since in (float[])[0.03f, 0.1f, 0.13f, 0.17f])
        {
            // Play wants a share of the clip, so the seconds are wrapped at 0.5 and then divided
            // by it: 0.13 s after the start is 0.53, wrapped to 0.03, which gives 0.06.
            var foot = FootAt(animator, "run", (0.4f + since) % 0.5f / 0.5f);
            // At speed 2 the foot covers 0.4 in the 0.2 s of contact, from 0.2 in front to 0.2
            // behind, and stays at its height of 0.1.
            Assert.True(Vector3.Distance(new Vector3(0, 0.1f, 0.2f - (2 * since)), foot) < 0.01f, $"{since}: {foot}");
        }
        // The foot is in the air from 0.1 s to 0.4 s. Half of the clip is 0.25 s, the middle of
        // that time, where the lift of 0.2 comes on top of the 0.1.
        Assert.True(FootAt(animator, "run", 0.5f).Y > 0.25f);
    }

    /// <param name="time">from 0 to 1</param>
    private static Vector3 FootAt(Animator animator, string state, float time)
    {
        // The path below follows the bones of the leg skeleton, so a renamed or moved bone there
        // has to be changed here too.
        animator.Play(state, time);
        animator.Advance(0);
        return animator.Transform.Find("Body/Hips/Thigh/Shin/Foot").Position;
    }

    [Fact]
    public void EffectsThatAFadeWouldSwallowAreMistakes()
    {
        // The table sets a fade of 0.2 s from idle to attack1, and the clip calls its effect after
        // 0.15 s, while the fade is still running. Neither source is wrong by itself, so the
        // mistake is reported at the controller, which brings them together.
        using var folder = new ContentFolder(
            ("models/skeletons/leg.txt", Leg),
            ("tables/ActionFuse.txt", "action | attack1\nidle | 0.2"),
            ("clips/leg.txt", "clip idle skeleton=leg length=1\n  pose 0 Hips=0,0,0\nclip hit skeleton=leg length=1\n  pose 0 Hips=0,0,0\n  call 0.15 Effect whole=1\ncontroller leg idle\n  state attack1 clip=hit"));
        Assert.Equal("clips/leg.txt:6: 'attack1' calls Effect after 0.15 s, but the fade from 'idle' takes 0.2 s", Assert.Single(folder.Build()));
    }

    [Fact]
    public void HousesKeepTheirSidesAndGrassKeepsOffThem()
    {
        // The box is 2 wide and centred 3 from the middle, so with its mirror image the hut
        // reaches from -4 to 4. The hole in the ground has the same outline.
        using var folder = new ContentFolder(
            ("models/pieces/a.txt", "piece hut\n  group hut\n    hole line=\"-4,-4 4,-4 4,4 -4,4\"\n    box mirror at=3,2,0 size=2,4,8"),
            ("scenes/field.txt", "scene field\n  ground size=60\n  road line=\"-30,-20 30,-20\" wide=6\n  grass count=2000 reach=28 flowers=gold\n  hut at=10,0,10"));
        Assert.Empty(folder.Build());
        folder.Load("model/parts");
        var scene = folder.Load("scene/field").LoadAsset<SceneAsset>("field");

        var house = scene.Roots.Find(r => r.Name.StartsWith("Land")).GetComponent<MeshRenderer>().Mesh.Bounds;
        // The hut stands at 10, which makes 6 to 14. Without the mirrored half the lower end would
        // be 12.
        Assert.Equal((6, 14), (MathF.Round(house.Min.X), MathF.Round(house.Max.X)));
        var seeds = scene.Roots.Find(r => r.Name == "SceneFX").GetComponentsInChildren<Foliage>(true).SelectMany(f => f.Seeds.Positions).ToList();
        // Most seeds may be dropped, but with none left the next check would pass without testing
        // anything.
        Assert.True(seeds.Count > 200);
        // The road is 6 wide around z = -20, so seeds must keep 3 away from its middle, and the
        // hut keeps them out of 4 to each side.
        Assert.DoesNotContain(seeds, seed => MathF.Abs(seed.Z + 20) < 3 || (MathF.Abs(seed.X - 10) < 4 && MathF.Abs(seed.Z - 10) < 4));
    }

    [Theory]
    [InlineData("tables/Icon.txt", "id | icom", "tables/Icon.txt:1: there is no column 'icom'; there are id, icon")]
    [InlineData("tables/Icon.txt", "id | icon\nx | a", "tables/Icon.txt:2: id: 'x' is no whole number")]
    [InlineData("tables/Icon.txt", "id | icon\n1 | a\n1 | b", "tables/Icon.txt:3: the key 1 stands in tables/Icon.txt:2 already")]
    [InlineData("tables/Items.txt", "id | function | sellPrice\n1 | 1 | 2:5", "tables/Items.txt:2: an item with a function and a sellPrice can only be sold")]
    [InlineData("tables/Icon.txt", "id | icon\n1 | gone", "tables/Icon.txt:2: icon: there is no asset gone")]
    [InlineData("tables/DiaoLuo.txt", "id | ruleId | dropType | goodsId\n1 | 1 | 2 | 0\n2 | 1 | 1 | 7", "tables/DiaoLuo.txt:3: goodsId: there is no Items 7")]
    [InlineData("tables/Runes.txt", "id | materials\n1 | 0,5,8,2", "tables/Runes.txt:2: materials: there is no Items 8")]
    [InlineData("tables/ZhuXianPeiZhi.txt", "id | reward\n0 | 4:0,9", "tables/ZhuXianPeiZhi.txt:2: reward: there is no Items 9")]
    [InlineData("tables/MagicStone.txt", "id | composeId | attrType | attrValue\n1 | 2 | 601 | 1\n2 | 0 | 601 | 1", "tables/MagicStone.txt:3: step 2 brings no more than step 1")]
    [InlineData("tables/a.txt", "Attrs\nid | attrs | values\n1 | 601 | 2\nSShenBingDengJi\nid | level | attrID\n1 | 1 | 1\n1 | 2 | 1", "tables/a.txt:7: step (1, 2) brings no more than step (1, 1)")]
    [InlineData(
        "tables/a.txt",
        """
        Items
        id | getWay
        7  | 1
        8  | 1
        DLuJingShuXing
        id | type | name | invokeParam
        1  | 0    | pass | 5
        ZhuXianPeiZhi
        id | ruleId
        5  | 3
        FuBenJiChuPeiZhi
        id
        5
        DiaoLuo
        id | ruleId | dropType | goodsId
        1  | 3      | 1        | 7
        """,
        "tables/a.txt:4: getWay: pass (1) never brings 8")]
    [InlineData("views/a.txt", "view A\n  box B sound=5", "views/a.txt:2: sound: there is no Audio 5")]
    [InlineData("tables/a.txt", "for step=3..1\nItems\nid\n{step}", "tables/a.txt:1: '3..1' ends before it begins")]
    [InlineData("tables/a.txt", "for step=1..2000000000\nItems\nid\n{step}", "tables/a.txt:1: '1..2000000000' has more than 100000 values")]
    [InlineData("tables/Icom.txt", "id", "tables/Icom.txt:1: there is no table Icom")]
    [InlineData("tables/a.txt", "Icon\nid | icon\nItemz\nid | name\n1 | 2", "tables/a.txt:3: there is no table Itemz")]
    [InlineData("texts/a.txt", "1 a\n1 b", "texts/a.txt:2: text 1 stands in texts/a.txt:1 already")]
    [InlineData("views/a.txt", "view A\n  image B sprite=gone", "views/a.txt:2: there is no picture 'gone'")]
    [InlineData("views/a.txt", "view A\n  image B sprit=x", "views/a.txt:2: image has no value 'sprit'")]
    [InlineData("views/a.txt", "view A\n  box B hiden", "views/a.txt:2: box has no flag 'hiden'")]
    [InlineData("views/a.txt", "view A\n  box B repeat=some", "views/a.txt:2: repeat is a number or a range like 0-4, not 'some'")]
    [InlineData("views/a.txt", "view A\n  scroll B item=Gone", "views/a.txt:2: item: there is no asset Gone.prefab")]
    [InlineData("views/a.txt", "view A\n  imago B", "views/a.txt:2: there is no 'imago'; there are box, image")]
    [InlineData("views/a.txt", "view A\n  box B at=up", "views/a.txt:2: at is one of topleft")]
    [InlineData("views/a.txt", "view A\n  text B color=red \"x\"", "views/a.txt:2: there is no colour 'red'; style.txt has gold")]
    [InlineData("views/a.txt", "view A\n  text B color=gold/170 \"x\"", "views/a.txt:2: behind the slash stands the colour's opacity in percent, not '170'")]
    [InlineData("views/a.txt", "view A\n   box B", "views/a.txt:2: indent by 2 blanks")]
    [InlineData("views/a.txt", "view A\n  box B\n    +Slider valu=1", "views/a.txt:3: Slider has no field 'valu'; it has")]
    [InlineData("views/a.txt", "view A\n  box B\n    +Slider value=much", "views/a.txt:3: Slider.value: 'much' is no Single")]
    [InlineData("views/a.txt", "view A\n  box B\n    +Slider fillRect=@C", "views/a.txt:3: there is no 'C' in A")]
    [InlineData("pictures/a.txt", "disc x", "pictures/a.txt:1: there is no shape 'disc'")]
    [InlineData("sounds/a.txt", "music x\n  pluck \"1 9\"", "sounds/a.txt:2: '9' is no note")]
    public void AMistakeNamesItsPlaceAndWhatWasExpected(string file, string text, string expected)
    {
        using var folder = new ContentFolder((file, text));
        // Single makes a follow-up complaint fail the case as well. StartsWith leaves the rest of
        // a message open, such as the list of names that would have been possible.
        Assert.StartsWith(expected, Assert.Single(folder.Build()));
    }

    [Fact]
    public void WhatFollowsFromAMistakeStaysUnsaid()
    {
        // Two headers have a misspelt column. The surplus cell in the NPC table, the portal to
        // scene 5 and the quest's talk with Ann all depend on those tables, so reporting them
        // would only bury the two real causes.
        using var folder = new ContentFolder(
            ("tables/NPC.txt", "id | nam\n1 | 7\n2 | 8 | 9"),
            ("tables/CaiJiPeiZhi.txt", "id | name\n1 | 7"),
            ("tables/ChuanSongMenNPC.txt", "id | targetScene\n1 | 5"),
            ("tables/Scene.txt", "id | LockLookPoint | pathh\n5 | 0;0;0 | x"),
            ("texts/a.txt", "7 Ann"),
            ("quests/1.txt", "chapter 1 One\nquest Hello\n  talk Ann\n"));
        // Cut at the first colon followed by a blank, which leaves the file and line and keeps
        // this test independent of the wording.
        Assert.Equal(["tables/NPC.txt:1", "tables/Scene.txt:1"], folder.Build().Select(mistake => mistake[..mistake.IndexOf(": ", StringComparison.Ordinal)]));
    }

    /// <summary>Everything is built, and each bundle holds up with no more than those that it says it needs.</summary>
    [Fact]
    public void TheGamesOwnContentIsSound()
    {
        using var log = new LogRecorder();
        var manifest = Load("windows.vbnd").LoadAsset<BundleManifest>("AssetBundleManifest");
        // Each bundle is loaded with its listed dependencies only, and everything is unloaded
        // before the next one. A dependency missing from the manifest thus cannot be covered by a
        // bundle left over from an earlier round.
        foreach (var bundle in manifest.AllBundles)
        {
            // Dependencies come first and the bundle itself last, which is why the check below
            // takes the last element.
            var loaded = manifest.GetAllDependencies(bundle).Append(bundle).Select(Load).ToList();
            Assert.All(loaded[^1].AssetPaths, path => Assert.NotNull(loaded[^1].LoadPath(path, typeof(EngineObject))));
            loaded.ForEach(b => b.Unload(true));
        }
        // Messages about an unknown component are let through; any other error logged while
        // loading fails the test.
        Assert.DoesNotContain(log.Errors, error => !error.Contains("unknown component"));

        static AssetBundle Load(string file) => AssetBundle.LoadFile(Path.Combine(BuiltContent.Folder, "assets", "windows", file));
    }

    /// <summary>
    /// Parses the table's bytes directly with the array type, so the tests see what was written
    /// without the game's readers in between.
    /// </summary>
    private static T Read<T>(ContentFolder folder, string bundle, string table) =>
        ProtoBuf.Serializer.Deserialize<T>(new MemoryStream(folder.Load(bundle).LoadAsset<TextAsset>(table).Bytes));
}
