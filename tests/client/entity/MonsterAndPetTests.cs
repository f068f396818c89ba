/*
 * Checks how monsters and pets are hidden, shown, killed and heard, on entities that EntityWorld
 * builds from table rows. EntityStage holds the world for one test and is disposed after it.
 * Create fills a Monster row and builds a monster from it; the row has to be there first, because
 * the entity's info names it only by typeId. Actors are added by hand in the tests that need a
 * body.
 */
using GameData;

namespace Game.Tests;

public sealed class MonsterAndPetTests : IDisposable
{
    private readonly EntityStage stage = new();
    /// <summary>
    /// Created after the stage, as field initialisers run in the order they are written.
    /// </summary>
    private readonly EntitySelf self = EntityStage.CreateSelf();

    public void Dispose() => stage.Dispose();

    /// <summary>Some are never seen, some never again.</summary>
    [Theory]
    [InlineData(0, 0, false, false)]
    [InlineData(0, 1, false, true)]
    [InlineData(1, 0, true, true)]
    public void HiddenMonstersMayStayHidden(int invisible, int nomoreVisible, bool isHiddenFirst, bool isHiddenAfter)
    {
        var monster = Create(new Monster { id = 3, monstertype = 1, invisible = invisible, nomoreVisible = nomoreVisible });
        Assert.Equal(isHiddenFirst, monster.IsCloseRenderer);
        // One round of hiding and showing. With nomoreVisible 1 the monster stays hidden after it;
        // with invisible 1 it was hidden before it and remains so.
        monster.IsCloseRenderer = true;
        monster.IsCloseRenderer = false;
        Assert.Equal(isHiddenAfter, monster.IsCloseRenderer);
    }

    /// <summary>Who isn't seen has no death to show.</summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void TheHiddenLeaveAtTheirDeath(bool isHidden, bool isThere)
    {
        Tables.Fill(new ActionElite { action = "idle" });
        var monster = Create(new Monster { id = 3, monstertype = 2 });
        var actor = new SceneObject("actor").AddComponent<ActorMonster>();
        (monster.Actor, actor.theEntity) = (actor, monster);
        monster.IsCloseRenderer = isHidden;
        // Zero health makes the monster dead at once. A visible one is still found in the world
        // afterwards, a hidden one has already left it.
        monster.Hp = 0;
        Assert.True(monster.IsDead);
        Assert.Equal(isThere, EntityWorld.Instance.GetEntityByID(monster.ID) != null);
    }

    /// <summary>Who comes back into a fight isn't led through the entrance of its boss again.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyWhoComesInNowIsBorn(bool isBorning)
    {
        Tables.Fill(new Monster { id = 3, monstertype = 1 });
        var info = EntityStage.Fighter(Package.MapObjectType.ENUM.Monster, 5);
        (info.typeId, info.battleInfo.isBorning) = (3, isBorning);
        var monster = EntityWorld.Instance.CreateMonster(info, false, 0)!;
        var heard = 0;
        // Hear has to listen before the actor is set, since setting the actor is what announces
        // the birth. With isBorning true no event may come.
        EventDispatcher.AddListener<int>(GuideManager.EventNames.MonsterBorn, Hear);
        monster.SetActor(new SceneObject("actor").AddComponent<ActorMonster>());
        EventDispatcher.RemoveListener<int>(GuideManager.EventNames.MonsterBorn, Hear);
        Assert.Equal(isBorning ? 0 : 1, heard);

        void Hear(int kind) => heard++;
    }

    [Fact]
    public void APetIsSeenWhileItFights()
    {
        Tables.Fill(new Pet { id = 9, model = { 1, 2 }, awakenModel = { 3 } });
        // Rank 2 takes the second entry of model, which is 2. Once holeNum is 10 and the data is
        // set again, the model comes from awakenModel and is 3.
        var info = EntityStage.Fighter(Package.MapObjectType.ENUM.Pet, 5);
        (info.typeId, info.ownerId, info.rankValue) = (9, self.ID, 2);
        var pet = EntityWorld.Instance.CreatePet(info, false)!;
        Assert.Equal(2, pet.ModelID);
        info.holeNum = 10;
        pet.SetDataByMapObjInfo(info, false);
        Assert.Equal(3, pet.ModelID);

        pet.Actor = new SceneObject("actor").AddComponent<ActorPet>();
        pet.IsFighting = false;
        Assert.False(pet.IsVisible);
        pet.IsFighting = true;
        Assert.True(pet.IsVisible);
    }

    [Fact]
    public void TheLastBossTakesItsMusicWithIt()
    {
        const int SceneMusic = 102;
        const int BossMusic = 103;
        _ = new SceneObject("MainCamera", typeof(Camera));
        CamerasMgr.InitMainCamera();
        Tables.Fill(new GameData.Scene { id = 7, music = SceneMusic });
        Tables.Fill(new Audio { id = SceneMusic }, new Audio { id = BossMusic });
        MySceneManager.Instance.CurSceneID = 7;
        // The three bosses share one row and so one piece of music, but have their own ids.
        var bosses = new[] { 5, 6, 7 }.Select(id => Create(new Monster { id = 3, monstertype = 2, exclusiveBGM = BossMusic }, id)).ToArray();
        var sound = SoundManager.CreateInstance()!;
        sound.PlayBGMByID(BossMusic);

        // Two bosses with the same music are still alive, so it plays on. Only after the other two
        // have died is the scene's music 102 expected.
        bosses[0].Hp = 0;
        Assert.Equal(BossMusic, sound.CurrentBGM);
        bosses[1].Hp = 0;
        bosses[2].Hp = 0;
        Assert.Equal(SceneMusic, sound.CurrentBGM);

        sound.PlayBGMByID(BossMusic);
        // With the music stopped, a boss that leaves the field must not start any: the current one
        // stays 0.
        sound.StopBGM();
        bosses[2].OnLeaveField();
        Assert.Equal(0, sound.CurrentBGM);
        // MySceneManager is shared through Instance, so the scene is set back for later tests.
        MySceneManager.Instance.CurSceneID = 0;
    }

    private static EntityMonster Create(Monster row, int id = 5)
    {
        Tables.Fill(row);
        var info = EntityStage.Fighter(Package.MapObjectType.ENUM.Monster, id);
        info.typeId = (int)row.id;
        return EntityWorld.Instance.CreateMonster(info, false, 0)!;
    }
}
