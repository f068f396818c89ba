using GameData;
using Rules;

namespace Game.Tests;

public sealed class VipTests : IDisposable
{
    private const int Resets = VIPPrivilegeType.ResetEliteInstance;
    private const int Gold = 2;

    public VipTests()
    {
        Tables.Fill<VipXiaoGuo>(new() { effect = 1, type = Resets, value1 = 3 }, new() { effect = 2, type = Resets, value1 = 5 }, new() { effect = 3, type = Resets, value1 = 1 });
        Tables.Fill<VipDengJi>(
            new() { level = 0, effect = { 1 } }, new() { level = 1, diamonds = 10, effect = { 1 } }, new() { level = 2, diamonds = 50, effect = { 99 } }, new() { level = 3, diamonds = 90, effect = { 2 } });
        Tables.Fill(new vipTiYanQia { ID = 7, effect = { 3 } });
        Tables.Fill(new VipXianShiQia { ID = Gold, timeLimit = { 1 } });
    }

    public void Dispose() => Tables.Restore();

    [Theory]
    [InlineData(2, 0, false, 0)]
    [InlineData(0, 1, false, 0)]
    [InlineData(0, Gold, false, 3)]
    [InlineData(2, 1, false, 3)]
    [InlineData(3, Gold, false, 5)]
    [InlineData(3, 1, true, 5)]
    [InlineData(0, 0, true, 1)]
    public void ALevelNeedsACardWhichHasPrivilegesOfItsOwnAndATrialTakesNothingAway(int level, int card, bool isTrialOn, int times) =>
        Assert.Equal(times, VipEffects.Own(GameTables.Instance, Resets, level, card > 0, [card], isTrialOn)?.value1 ?? 0);

    [Theory]
    [InlineData(9, 0)]
    [InlineData(50, 2)]
    [InlineData(5000, 3)]
    public void DiamondsReachALevel(int diamonds, int level) => Assert.Equal(level, VIPManager.Instance.DiamondToVIPLevel(diamonds));
}
