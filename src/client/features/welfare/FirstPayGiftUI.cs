using GameData;

namespace Game;

/// <summary>What waits for who pays for the first time, and for what follows.</summary>
public class FirstPayGiftUI : UIBase<FirstPayGiftUI>
{
    private const int AnyText = 731301;
    private const int SumText = 731302;
    private const int WeaponStones = 3; // from which it glows

    private static List<ShouChong> Gifts => DataReader<ShouChong>.DataList;

    /// <summary>What was recharged, and what can be claimed for it.</summary>
    public void Refresh() => StageItem.ShowAll(FindComponent<ListPool>("Items"),
    [
        .. Gifts.Select(row => new Stage(
            row.Diamond == 0 ? Words.Of(AnyText) : Words.Of(SumText, FirstPayManager.Instance.AllRechargeDiamond, row.Diamond),
            FirstPayManager.GetRewardItems(row.Reward[0]),
            (StageState)(FirstPayManager.Instance.FirstPayRechargeInfo?.Find(gift => gift.id == row.id)?.status ?? 0),
            () => Claim(row),
            () =>
            {
                Close();
                LinkNavigationManager.OpenVIPUI2Recharge(true);
            })
        {
            MarksOf = item => row.RewardShow.Find(pair => pair.key == item)?.value ?? 0,
        }),
    ]);

    protected override void UpdateDataUI()
    {
        Refresh();
        ShowModels();
    }

    private void Claim(ShouChong gift)
    {
        FirstPayManager.Instance.SendGetFirstPrize(gift.id);
        if (gift == Gifts[^1])
        {
            Close();
        }
    }

    /// <summary>The role as it would look with what is among the gifts, and the pet.</summary>
    private void ShowModels()
    {
        var self = EntityWorld.Instance.EntSelf!;
        var (body, wings, pet, weapon) = FirstPayManager.ReadFor(self.TypeID, Gifts[0].model) is [var first, var second, var third, var fourth] ? (first, second, third, fourth) : default;
        var look = body > 0 ? self.ExteriorUnit.WithBody(body) : self.ExteriorUnit;
        var model = FindComponent<DressedModel>("Host").Show(wings > 0 ? look.WithWing(wings) : look);
        if (weapon > 0)
        {
            model?.EquipOn(weapon, WeaponStones);
        }
        ShowPart("Pet", pet > 0);
        if (pet > 0)
        {
            FindComponent<DressedModel>("Pet").Show(pet);
        }
    }
}
