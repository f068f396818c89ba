namespace Game;

/// <summary>Asks once more before things are exchanged.</summary>
public class ExchangeBoxUI : UIBase<ExchangeBoxUI>
{
    private int m_ItemId_1;
    private int m_ItemNum_1;

    /// <summary>The first is given, the second comes for it.</summary>
    public static void OpenExchangeBoxUI(int id_1, int id_2, int num_1, int num_2)
    {
        if (OpenView() is { } box)
        {
            (box.m_ItemId_1, box.m_ItemNum_1) = (id_1, num_1);
            box.FindComponent<RewardItem>("Item1").SetRewardItem(id_1, num_1);
            box.FindComponent<RewardItem>("Item2").SetRewardItem(id_2, num_2);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnLeft", OnClickMaskAction);
        On("BtnRight", () =>
        {
            UIManagerControl.Instance.HideUI("UpgradeFragmentExchangeUI");
            PetManager.Instance.SendPetFragmentsExchangeReq(m_ItemId_1, m_ItemNum_1);
            OnClickMaskAction();
        });
    }
}
