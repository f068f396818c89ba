using GameData;

namespace Game;

/// <summary>Asks whether a draw shall take tickets or diamonds.</summary>
public class ChooseConsumeUI : UIBase<ChooseConsumeUI>
{
    private const int OneText = 294300104;
    private const int TenText = 200100104;

    private Action? m_actionL;
    private Action? m_actionR;

    /// <param name="draw">takes the row that was chosen</param>
    public static void Open(int byTicket, int byDiamond, Action<int> draw)
    {
        if (GameTables.Instance.Row<ChouJiangXiaoHao>(byTicket) is { } tickets && GameTables.Instance.Row<ChouJiangXiaoHao>(byDiamond) is { } diamonds && OpenView() is { } view)
        {
            view.SetChoose(tickets, diamonds);
            (view.m_actionL, view.m_actionR) = (DrawByTicket, () => draw(byDiamond));

            void DrawByTicket()
            {
                if (ItemCost.CanPay((tickets.lotteryId, tickets.lotteryAmount)))
                {
                    draw(byTicket);
                }
            }
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("BtnLeft", () => Choose(m_actionL));
        OnSingle("BtnRight", () => Choose(m_actionR));
    }

    private void SetChoose(ChouJiangXiaoHao tickets, ChouJiangXiaoHao diamonds)
    {
        SetText("ContentText", Words.Of(tickets.times > 1 ? TenText : OneText));
        SetText("Consume1Num", "x" + tickets.lotteryAmount);
        SetText("Consume2Num", "x" + diamonds.amount);
        ResourceManager.SetSprite(FindComponent<Image>("Consume1Icon"), GameDataUtils.GetItemIcon(tickets.lotteryId));
        ResourceManager.SetSprite(FindComponent<Image>("Consume2Icon"), GameDataUtils.GetItemIcon(diamonds.itemId));
    }

    private void Choose(Action? action)
    {
        Close();
        action?.Invoke();
    }
}
