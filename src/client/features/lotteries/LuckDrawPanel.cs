using GameData;

namespace Game;

/// <summary>One or ten draws, without the great window around them.</summary>
public class LuckDrawPanel : UIBase<LuckDrawPanel>
{
    private const int Title = 110024;
    private const int FreeText = 621061;

    private static LuckDrawManager Manager => LuckDrawManager.Instance;

    private static int DrawType => Manager.lastSelectMode;

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("ButtonDraw1", static () => Manager.LuckDrawReq(DrawType));
        OnSingle("ButtonDraw10", static () => Manager.LuckDrawReq(DrawType + 1));
    }

    protected override void AddListeners()
    {
        Listen(TimeManagerEvent.UnscaleSecondPast, Refresh);
        Listen(EventNames.OnUpdateGoods, Refresh);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title, "", () =>
        {
            Close();
            LinkNavigationManager.OpenLuckDrawUI(0);
        });
        Refresh();
    }

    private void Refresh()
    {
        if (isVisible)
        {
            SetText("Title", Words.Of(GameTables.Instance.Row<ChouJiangXiaoHao>(DrawType)?.titleId ?? 0));
            ShowPrice("1", DrawType, Manager.CheckTipOfTimeOne());
            ShowPrice("10", DrawType + 1, false);
        }
    }

    private void ShowPrice(string place, int draw, bool isFree)
    {
        LuckDrawUI.ShowPrice(FindComponent<Image>("ItemIcon" + place), FindComponent<Text>("Num" + place), draw, draw);
        ShowPart("ItemIcon" + place, !isFree);
        if (isFree)
        {
            SetText("Num" + place, Words.Of(FreeText));
        }
    }
}
