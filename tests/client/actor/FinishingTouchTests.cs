using GameData;
using Package;
using XEngineActor;

namespace Game.Tests;

/// <summary>Weapons, wings and ornaments on a model, whatever order their loads end in.</summary>
public sealed class FinishingTouchTests : IDisposable
{
    private const int CraneWing = 41001;
    private const int PhoenixWing = 41002;
    private const int Crown = 42001;

    private readonly GameScreen screen = new();
    private readonly ActorModel model;

    public FinishingTouchTests()
    {
        screen.Player.Step(20);
        model = ModelPool.Instance.Get(4001)!;
    }

    public void Dispose() => screen.Dispose();

    [Fact]
    public void OnlyWhatWasAskedForLastIsWorn()
    {
        model.EquipWingOn(CraneWing);
        model.EquipWingOn(PhoenixWing);
        screen.Player.Step(20);
        Assert.Equal(["wing_phoenix"], Worn("wing_fx_node"));
        model.EquipWingOn(CraneWing);
        model.EquipWingOn(0); // taken off while it loads
        screen.Player.Step(20);
        Assert.Empty(Worn("wing_fx_node"));

        var sword = DataReader<zZhuangBeiPeiZhiBiao>.DataList.Find(row => row is { occupation: 4, position: 1, step: 2 })!.id;
        model.EquipOn(sword, 0);
        screen.Player.Step(20);
        Assert.Equal(["weapon_4_2"], Worn("weapon_slot_city"));
        model.EquipCustomizationer.Release();
        screen.Player.Step(2);
        Assert.Empty(Worn("weapon_slot_city"));
        Assert.Equal(sword, model.EquipCustomizationer.GetIdOfWeapon());
    }

    /// <summary>Whoever dies while a lesson holds the fight leaves his model as it stood.</summary>
    [Fact]
    public void AModelMovesAgainForWhoGetsItNext()
    {
        var animator = model.SceneObject.GetComponentInChildren<Animator>(true)!;
        animator.Enabled = false;
        ModelPool.Instance.DestroyByObj(model.resGUID, model);
        Assert.Same(animator, ModelPool.Instance.Get(4001)!.SceneObject.GetComponentInChildren<Animator>(true));
        Assert.True(animator.Enabled);
    }

    [Fact]
    public void GreatWeaponsGlowWhereTheyHang()
    {
        const int RedSword = 401021;
        var weapon = new WearEquipInfo { type = (int)EquipLibType.ELT.Weapon, id = RedSword };
        weapon.excellentAttrs.AddRange(Enumerable.Range(1, 3).Select(static attribute => new ExcellentAttr { attrId = attribute, color = 1 }));
        model.Dress(ExteriorArithmeticUnit.Of(4, [weapon], [], null, 0, []));
        screen.Player.Step(20);
        Assert.Equal(["weapon_4_1", "sword_glow_6"], Worn("weapon_slot_city"));
    }

    [Fact]
    public void OrnamentsFloatAsHighAsTheCareerIsTall()
    {
        var row = DataReader<Magic>.Get(1)!;
        model.EquipHuangGuanOn(Crown, 7);
        screen.Player.Step(20);
        var crown = Assert.Single(Find("foot_fx_node"));
        Assert.Equal(row.roleshow_high7, crown.LocalPosition.Y, 3);
        model.EquipHuangGuanOn(4001, 7); // a model that no ornament has
        screen.Player.Step(20);
        Assert.Empty(Find("foot_fx_node"));
    }

    private IEnumerable<Transform> Find(string slot) => XUtility.RecursiveFindTransform(model.Transform, slot)!.Where(part => part.SceneObject.ActiveSelf);

    private IEnumerable<string> Worn(string slot) => Find(slot).Select(part => part.SceneObject.Name.Replace("(Clone)", ""));
}
