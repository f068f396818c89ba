using GameData;

namespace Game;

/// <summary>What waits for who pays for the first time, and for what follows.</summary>
public class FirstPayGiftUI : UIBase<FirstPayGiftUI>
{
    private const int AnyText = 731301;
    private const int SumText = 731302;

    protected override void AddListeners() => Listen<bool>(EventNames.FirstChargeBadge, _ => Fill());

    protected override void UpdateDataUI()
    {
        Fill();
        ShowWings();
    }

    /// <summary>The role as it would look with those among the gifts.</summary>
    private void ShowWings()
    {
        var self = EntityWorld.Instance.EntSelf!;
        var models = FirstPayManager.ReadFor(self.TypeID, DataReader<ShouChong>.DataList[0].model);
        FindComponent<DressedModel>("Host").Show(models is [_, > 0 and var wings, ..] ? self.ExteriorUnit.WithWing(wings) : self.ExteriorUnit);
    }

    private void Fill() => StageItem.ShowAll(FindComponent<ListPool>("Items"),
    [
        .. DataReader<ShouChong>.DataList.Select(row => new Stage(
            row.Diamond == 0 ? Words.Of(AnyText) : Words.Of(SumText, FirstPayManager.Instance.AllRechargeDiamond, row.Diamond),
            FirstPayManager.GetRewardItems(row.Reward[0]),
            (StageState)(FirstPayManager.Instance.FirstPayRechargeInfo?.Find(gift => gift.id == row.id)?.status ?? 0),
            () => FirstPayManager.Instance.SendGetFirstPrize(row.id),
            () =>
            {
                Close();
                LinkNavigationManager.OpenVIPUI2Recharge(true);
            })),
    ]);
}
