using Package;

namespace Game;

/// <summary>The box behind a door: a press opens it, and the server says what lies in it.</summary>
public class SlayTreasureBox : UIBase<SlayTreasureBox>
{
    public const string E_OnOpenTreasureBoxRes = "SlayTreasureBox.E_OnOpenTreasureBoxRes";

    private const int TipText = 19052617;
    private const int PrizeTitle = 513164;

    // Effects: the lid goes up, lies open, shines.
    private const int Opening = 801;
    private const int Opened = 802;
    private const int Shine = 803;

    private const int BoxDepth = 14000;

    /// <summary>Milliseconds.</summary>
    private const uint LongestOpening = 2500;

    private Transform m_FxNode;
    private Action? m_OnClickOpenBox;
    private bool m_IsPlayingFx;
    private int m_FxId;

    /// <param name="action">asks for the box</param>
    public static void OpenTreasureUI(Action action) => OpenView()?.SetData(action);

    public void SetData(Action action) => m_OnClickOpenBox = action;

    public void OnOpenTreasureRes(KillingTowerPickBoxRes info)
    {
        Close();
        RewardUI.OpenRewardUI(info.prize, title: Words.Of(PrizeTitle));
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_FxNode = FindTransform("FxNode");
        On("BoxIcon", OnClickOpenBox);
        SetText("Tips", Words.Of(TipText));
    }

    protected override void OnDisable()
    {
        m_IsPlayingFx = false;
        FXSpineManager.Instance.DeleteSpine(m_FxId, true);
        ShowPart("BoxShut", true);
        base.OnDisable();
    }

    private void OnClickOpenBox()
    {
        if (m_IsPlayingFx)
        {
            return;
        }
        m_IsPlayingFx = true;
        ShowPart("BoxShut", false);
        FXSpineManager.Instance.DeleteSpine(m_FxId, true);
        m_FxId = PlayThen(Opening, m_FxNode, BoxDepth, LongestOpening, OnOpened);
        FXSpineManager.Instance.PlaySpine(Shine, m_FxNode, prefabName, BoxDepth + 1);
    }

    private void OnOpened()
    {
        m_FxId = FXSpineManager.Instance.PlaySpine(Opened, m_FxNode, prefabName, BoxDepth);
        m_OnClickOpenBox?.Invoke();
        m_IsPlayingFx = false;
    }
}
