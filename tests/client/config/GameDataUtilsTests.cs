/*
 * Checks the lookups that turn table rows into texts, sprites, colours and item descriptions, and
 * above all what they return when a row is missing. The constructor starts a content fixture,
 * registers empty sprites under the names the lookups ask for and puts a level 10 player of type 1
 * into the world. Each test then fills just the tables it needs. Many tests compare the whole
 * error list, so a lookup that newly complains or falls silent will break them.
 */
using GameData;

namespace Game.Tests;

public sealed class GameDataUtilsTests : IDisposable
{
    private static readonly string[] Sprites =
    [
        "Empty", "99999", "12", "font_vip_0", "font_vip_2", "font_vip_4", "font_vip_5", "sx3", "ts_7",
        "frame_icon_white", "frame_icon_green", "fragment_1", "fragment_6",
    ];

    /// <summary>Atlases stay registered from test to test, their sprites don't stay alive.</summary>
    private static int atlases;

    private readonly BundleFixture content = new();
    /// <summary>
    /// Field initializers run before the constructor body, so this holds the earlier player before
    /// the constructor replaces it, and Dispose can put that one back.
    /// </summary>
    private readonly EntitySelf self = EntityWorld.Instance.EntSelf;

    public GameDataUtilsTests()
    {
        content.Start();
        // The counter rises before it is used, so the first test gets numbers1 and the next
        // numbers2, and no test is handed an atlas whose sprites are gone.
        var atlas = "numbers" + ++atlases;
        // A sprite is found in two steps, from its name to an atlas and from the atlas to the
        // sprite, so both registrations must use the same atlas name.
        FileSystem.DoResetResourcePaths(Sprites.ToDictionary(name => name, _ => atlas));
        AssetManager.AssetOfTPManager.Instance.AddToUiSprites(atlas, Sprites.ToDictionary(name => name, name => new SceneObject(name).AddComponent<SpriteRenderer>()));
        // Errors from the setup would otherwise count in the tests that compare the complete list.
        content.Errors.Clear();
        Tables.Fill(new RoleCreate { profession = 1 });
        EntityWorld.Instance.EntSelf = new EntitySelf { Lv = 10, TypeID = 1 };
    }

    public void Dispose()
    {
        EntityWorld.Instance.EntSelf = self;
        content.Dispose();
    }

    [Fact]
    public void TextsComeUnescapedAndMissingOnesHaveAFallback()
    {
        Tables.Fill(new ChineseData { id = 1, content = @"one\ntwo\tthree" });
        Tables.Fill(new Noticetext { id = 1, content = @"one\ntwo" });

        // Chinese texts have their escapes turned into real line breaks and tabs, while notice
        // texts keep the backslashes as they stand in the table.
        Assert.Equal("one\ntwo\tthree", Words.Of(1));
        Assert.Equal(@"one\ntwo", GameDataUtils.GetNoticeText(1));
        // Passing a text as fallback makes a missing row silent. The two lookups further down pass
        // none, and each leaves an error.
        Assert.Equal("none", GameDataUtils.GetChineseContent(2, "none"));
        Complaints.None(content.Errors);

        Assert.Equal("", GameDataUtils.GetChineseContent(2, true));
        Assert.True(GameDataUtils.IsDefaultChinese(Words.Of(2)));
        Assert.Equal(["GameData.ChineseData no exist, id:2", "GameData.ChineseData no exist, id:2"], content.Errors);
    }

    /// <summary>
    /// Only an ending is cut, and only once: "12.0.0" keeps its first ".0", and "12.01" stays whole
    /// because ".0" is not at its end.
    /// </summary>
    [Theory]
    [InlineData(null, "")]
    [InlineData("", "")]
    [InlineData("0", "0")]
    [InlineData("12.0", "12")]
    [InlineData("12.0.0", "12.0")]
    [InlineData("12.01", "12.01")]
    public void OneTrailingDotZeroIsCut(string name, string expected) => Assert.Equal(expected, GameDataUtils.SplitString4Dot0(name));

    /// <summary>
    /// For 345 the tens digit is 4 and the ones digit 5. A number without the digit asked for
    /// differs by method: 99 has 0 hundreds and shows 0, but 5 has no tens and shows Empty unless
    /// the last argument is true. An unknown NumType draws from the same sprites as Yellow.
    /// </summary>
    [Fact]
    public void DigitsAreTakenOneByOne()
    {
        (SpriteRenderer Digit, string Expected)[] digits =
        [
            (GameDataUtils.GetNumIcon(7, NumType.Yellow_big), "ts_7"),
            (GameDataUtils.GetNumIcon(3, NumType.EquipStarUp), "sx3"),
            (GameDataUtils.GetNumIcon100(99, NumType.Yellow), "font_vip_0"),
            (GameDataUtils.GetNumIcon100(250, NumType.Yellow), "font_vip_2"),
            (GameDataUtils.GetNumIcon10(345, NumType.Yellow), "font_vip_4"),
            (GameDataUtils.GetNumIcon10(45, (NumType)9), "font_vip_4"),
            (GameDataUtils.GetNumIcon10(5, NumType.Yellow), "Empty"),
            (GameDataUtils.GetNumIcon10(5, NumType.Yellow, true), "font_vip_0"),
            (GameDataUtils.GetNumIcon1(345, NumType.Yellow), "font_vip_5"),
        ];
        Assert.All(digits, digit => Assert.Equal(digit.Expected, digit.Digit.Name));
    }

    [Fact]
    public void IconsAndFramesHaveAFallback()
    {
        Tables.Fill(new Icon { id = 1, icon = "12.0" }, new Icon { id = 2 });

        // GetIcon cuts the ".0" before it looks for the sprite, whereas GetIconName returns the
        // cell unchanged.
        Assert.Equal("12", GameDataUtils.GetIcon(1).Name);
        Assert.Equal("99999", GameDataUtils.GetIcon(2).Name);
        Assert.Equal("12.0", GameDataUtils.GetIconName(1));
        // Id 0 and a row without an icon fall back silently. Only an id that has no row, such as 3
        // below, is reported.
        Assert.Equal("99999", GameDataUtils.GetIconName(0));
        Complaints.None(content.Errors);
        Assert.Equal("99999", GameDataUtils.GetIconName(3));
        Assert.Equal(["============>GameData.Icon no key = 3"], content.Errors);

        Assert.Equal("frame_icon_white", GameDataUtils.GetItemFrameByColor(7).Name);
        // Numbers outside the range go to its nearest end: 9 takes fragment_6 and 0 takes
        // fragment_1.
        Assert.Equal("fragment_6", GameDataUtils.GetFrameOfFragment(9).Name);
        Assert.Equal("fragment_1", GameDataUtils.GetFrameOfFragment(0).Name);
        Assert.Equal("Empty", GameDataUtils.GetItemIcon(null).Name);
        Assert.Equal(GameDataUtils.textColor5, GameDataUtils.GetTextColorByQuality(6)["TextColor"]);
    }

    [Fact]
    public void AnItemTellsWhoCanUseItAndFromWhichLevelOn()
    {
        Tables.Fill(
            new ChineseData { id = 1, content = "Sword" },
            new ChineseData { id = 2, content = "Sharp" },
            new ChineseData { id = 3, content = "Warrior" },
            new ChineseData { id = 514099, content = "All" },
            new ChineseData { id = 530240, content = "For " },
            new ChineseData { id = 530248, content = "hands" },
            new ChineseData { id = 14002, content = "feet" });
        Tables.Fill(new WenZiRGB { id = 3, rgb = "0000ff" });
        Tables.Fill(new ZhuanZhiJiChuPeiZhi { job = 1, jobName = 3 }, new ZhuanZhiJiChuPeiZhi { job = 2, jobName = 3 });
        // The player is level 10, so the first item is just within reach and the second is one
        // level too high, which turns its level red below.
        Tables.Fill(new zZhuangBeiPeiZhiBiao { id = 1, level = 10 }, new zZhuangBeiPeiZhiBiao { id = 2, level = 11 });
        Tables.Fill(new FuMoDaoJuShuXing { id = 3, position = { 0, 11, 2 } });
        // Item 3 has no career, which reads as open to all, and no equipment row, so its name
        // carries no level.
        Tables.Fill(
            new Items { id = 1, name = 1, color = 3, firstType = 1, career = 1 },
            new Items { id = 2, name = 1, color = 3, firstType = 1, career = 2 },
            new Items { id = 3, name = 1, describeId1 = 2, tab = 5 });

        Assert.Equal("<color=#0000ff>Swordx3</color>", GameDataUtils.GetItemName(1, true, 3));
        Assert.Equal("Sword", GameDataUtils.GetItemName(1, false));
        Assert.Equal("", GameDataUtils.GetItemName(9));
        Assert.Equal("Sword  LV.10", GameDataUtils.GetEquipItemNameAndLV(1));
        Assert.Equal("Sword<color=#ff0000>  LV.11</color>", GameDataUtils.GetEquipItemNameAndLV(2));
        Assert.Equal("Sword", GameDataUtils.GetEquipItemNameAndLV(3));
        Assert.Equal("<color=#A55A41>Warrior</color>", GameDataUtils.GetItemProfession(1));
        Assert.Equal("<color=#ff0000>Warrior</color>", GameDataUtils.GetItemProfession(2));
        Assert.Equal("All", GameDataUtils.GetItemProfession(3));
        // Of the three positions in the row only two words come out, joined by the listing comma.
        Assert.Equal("Sharp\n\nFor hands、feet", GameDataUtils.GetItemDescWithTab(DataReader<Items>.Get(3)));
        Complaints.None(content.Errors);
    }

    [Fact]
    public void AMonsterLibraryOpensWithTheLevel()
    {
        Tables.Fill(
            new MonsterLibrary { id = 1, librariesId = 1, monsterID = 5, unlockLv = 10 },
            new MonsterLibrary { id = 2, librariesId = 1, monsterID = 6, unlockLv = 11 },
            new MonsterLibrary { id = 3, librariesId = 1, monsterID = 5 },
            new MonsterLibrary { id = 4, librariesId = 2, monsterID = 7 });

        // Level 10 opens what unlocks at 10 but not at 11, and a row without a level is open.
        // Monster 5 appears twice because duplicates are kept.
        Assert.Equal([5, 5], GameDataUtils.GetAllMonsterIDByMonsterLibraryID(1));
    }
}
