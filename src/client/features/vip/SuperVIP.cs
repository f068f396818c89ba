/*
 * Setting up the window clears the newcomer tip, updating its data marks a fresh offer as seen,
 * and buying closes it before recharging opens.
 */
namespace Game;

/// <summary>The offer of an advisor of one's own.</summary>
public class SuperVIP : UIBase<SuperVIP>
{
    protected override void InitUI()
    {
        base.InitUI();
        EventDispatcher.Broadcast(EventNames.ClearNewPlayerRecommendTip);
        On("BtnClose", Close);
        On("ButtonBuyPro", () =>
        {
            Close();
            LinkNavigationManager.OpenVIPUI2Recharge(true);
        });
    }

    protected override void UpdateDataUI() => SuperVIPManager.Instance.OpenSuperVIPUI();
}
