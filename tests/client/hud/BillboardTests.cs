using Package;
using HPChangeType = Game.HPChangeMessage.HPChangeType;
using ModeType = Game.HPChangeMessage.ModeType;

namespace Game.Tests;

/// <summary>Plates, wounds and bubbles over nodes that a test moves, seen from ten metres behind the player's role.</summary>
public sealed class BillboardTests : IDisposable
{
    private const long Somebody = 7;
    private const int FramesASecond = 30;

    private readonly GameScreen screen = new();
    private readonly Transform body = new SceneObject("Somebody").Transform;

    public BillboardTests()
    {
        var self = new EntitySelf { ID = 1 };
        EntityWorld.Instance.EntSelf = self;
        self.Actor = new SceneObject("Self").AddComponent<ActorCityPlayer>();
        CamerasMgr.CameraMain.Transform.Position = new Vector3(0, 2, -10);
    }

    private static HeadInfoData Plate => HeadInfoManager.Instance.GetData(Somebody);

    public void Dispose()
    {
        WaveBloodManager.Instance.ClearWaveBlood();
        BillboardManager.Instance.RemoveBillboardsInfo(Somebody);
        BubbleDialogueManager.Instance.RemoveBubbleDialogue(Somebody);
        EntityWorld.Instance.EntSelf = null;
        screen.Dispose();
    }

    [Fact]
    public void APlateShowsTheNameAsItIsWrittenAndGoesWithItsBody()
    {
        AddPlate(ActorType.CityPlayer);
        HeadInfoManager.Instance.SetName(Somebody, 12, 0, "<size=90>Ann</size>");
        HeadInfoManager.Instance.ShowName(Somebody, true);
        var unit = Plate.Unit;
        screen.Player.Step(2);
        Assert.True(screen.Player.Sees("Ann<"));

        BillboardManager.Instance.ShowBillboardsInfo(Somebody, false);
        screen.Player.Step(2);
        Assert.False(screen.Player.Sees("Ann<"));

        EngineObject.Destroy(body.SceneObject);
        screen.Player.Step(2);
        Assert.Null(Plate);
        Assert.False(unit.SceneObject.ActiveSelf);
    }

    [Theory]
    [InlineData(ActorType.CityPlayer, 15, 0, false, true)]
    [InlineData(ActorType.CityPlayer, 15.1f, 0, true, false)]
    [InlineData(ActorType.NPC, 25, 0, false, true)]
    [InlineData(ActorType.CityPlayer, 3, 4.5f, false, false)]
    [InlineData(ActorType.CityPlayer, 3, 4.5f, true, true)]
    [InlineData(ActorType.CityPlayer, 3, 5, true, false)]
    public void WhoIsFarOrInTheWayHasNoPlate(int kind, float distance, float lead, bool wasShown, bool isShown)
    {
        AddPlate(kind);
        Plate.isShowOfDistance = wasShown;
        Assert.Equal(isShown, HeadInfoManager.IsInSight(Plate, distance, lead));
    }

    [Fact]
    public void InACrowdTheNearestKeepsItsName()
    {
        const long Behind = 8;
        var other = new SceneObject("Behind").Transform;
        other.Position = new Vector3(0, 0, 1);
        AddPlate(ActorType.CityPlayer);
        BillboardManager.Instance.AddBillboardsInfo(ActorType.CityPlayer, other, 20, Behind, false, true, true);
        HeadInfoManager.Instance.SetName(Somebody, 12, 0, "Ann");
        HeadInfoManager.Instance.SetName(Behind, 12, 0, "Ben");
        screen.Player.Step(FramesASecond);
        Assert.Equal((true, false), (screen.Player.Sees("Ann"), screen.Player.Sees("Ben")));
        other.Position = new Vector3(5, 0, 1);
        screen.Player.Step(FramesASecond);
        Assert.Equal((true, true), (screen.Player.Sees("Ann"), screen.Player.Sees("Ben")));
        BillboardManager.Instance.RemoveBillboardsInfo(Behind);
    }

    [Fact]
    public void ABloodBarWaitsForTheFirstWound()
    {
        AddPlate(ActorType.Monster_Small);
        Plate.isBloodBarScene = true;
        var bar = Plate.Unit.FindTransform("BloodBar1Bg").SceneObject;
        HeadInfoManager.Instance.SetBloodBar(Somebody, 1, false);
        screen.Player.Step(2);
        Assert.False(bar.ActiveSelf);
        HeadInfoManager.Instance.SetBloodBar(Somebody, 0.4f, true);
        screen.Player.Step(2);
        Assert.True(bar.ActiveSelf);
        BillboardManager.Instance.SetBillboardInfoOption(Somebody, BillboardManager.BillboardInfoOffOption.BloodBar, true);
        Assert.False(bar.ActiveSelf);
    }

    [Theory]
    [InlineData(ModeType.MonsterBySelf, HPChangeType.Normal, ElemType.ENUM.Normal, 1)]
    [InlineData(ModeType.MonsterBySelf, HPChangeType.Critical, ElemType.ENUM.Normal, 2)]
    [InlineData(ModeType.MonsterBySelf, HPChangeType.Critical, ElemType.ENUM.Fire, 8)]
    [InlineData(ModeType.Self, HPChangeType.KillRecover, ElemType.ENUM.Normal, 5)]
    [InlineData(ModeType.Self, HPChangeType.HpRestore, ElemType.ENUM.Normal, 5)]
    public void TheElementDecidesHowAWoundLooks(ModeType mode, HPChangeType change, ElemType.ENUM element, int damageType)
    {
        var row = WaveBloodManager.FindPiaoxue(new HPChangeMessage { modeType = mode, hpChangeType = change, elementType = element });
        Assert.Equal(((int)mode, damageType), (row.target, row.damageType));
    }

    [Fact]
    public void NumbersRiseAndAreGone()
    {
        WaveBloodManager.Instance.AddWaveBloodControl(body, 17, Somebody);
        Throw(HPChangeType.Normal, 120);
        Throw(HPChangeType.Normal, 0);
        Throw(HPChangeType.Miss, 0);
        screen.Player.Step(2);
        Assert.Equal(2, CountNumbers());
        screen.Player.Step(60);
        Assert.Equal(0, CountNumbers());

        Throw(HPChangeType.Normal, 5);
        screen.Player.Step(2);
        BillboardManager.Instance.SetBillboardInfoOption(Somebody, BillboardManager.BillboardInfoOffOption.WaveBlood, true);
        Throw(HPChangeType.Normal, 5);
        screen.Player.Step(2);
        Assert.Equal(1, CountNumbers());
        WaveBloodManager.Instance.RemoveWaveBloodControlByKey(Somebody);
        Assert.Equal(0, CountNumbers());
    }

    [Fact]
    public void ANewSpeechEndsTheOldOne()
    {
        var bubbles = BubbleDialogueManager.Instance;
        Assert.True(bubbles.AddBubbleDialogueLimit(body, 20, Somebody, 1));
        Assert.False(bubbles.AddBubbleDialogueLimit(new SceneObject("Other").Transform, 20, 8, 1));
        bubbles.SetContentsBySequence(Somebody, [501001, 501002], [1, 5], 0);
        screen.Player.Step(2);
        Assert.True(screen.Player.Sees(Words.Of(501001)));

        bubbles.AddBubbleDialogue(body, 20, Somebody);
        bubbles.SetContentsBySequence(Somebody, [310012], [5], 0);
        screen.Player.Step(FramesASecond * 4);
        Assert.True(screen.Player.Sees(Words.Of(310012)));
        screen.Player.Step(FramesASecond * 2);
        Assert.Equal(0, bubbles.GetCountInShow());
    }

    private void AddPlate(int kind) => BillboardManager.Instance.AddBillboardsInfo(kind, body, 20, Somebody, false, true, true);

    private static void Throw(HPChangeType change, float value) => WaveBloodManager.Instance.ThrowBlood(new HPChangeMessage
    {
        targetID = Somebody,
        modeType = ModeType.MonsterBySelf,
        hpChangeType = change,
        hpChangeValue = value,
    });

    private static int CountNumbers() =>
        SceneObject.Find("Pool2WaveBloodControl").Transform.Count(unit => unit.SceneObject.ActiveSelf);
}
