using Package;

namespace Game;

/// <summary>How many awakening stones become fragments.</summary>
public class UpgradeFragmentExchangeUI : UIBase<UpgradeFragmentExchangeUI>
{
    private const int RateText = 296610108;

    private PetAwakanFragmentExchangeInfo? m_tarFragment;
    private int m_maxFragment;

    /// <summary>Stays as it is for a count that the player can't pay.</summary>
    private int Increment
    {
        get;
        set
        {
            if (value < 0 || value > m_maxFragment)
            {
                return;
            }
            field = value;
            FindComponent<InputField>("FragNumInput").Text = value.ToString();
            if (m_tarFragment is { } offer)
            {
                FindComponent<RewardItem>("ItemL").SetRewardItem(offer.FragmentId, value, 0, true);
                FindComponent<RewardItem>("ItemR").SetRewardItem(offer.exchangeItemId, (long)value * offer.exchangeItemNum, 0, true);
            }
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("minusBtn", () => Increment--);
        On("plusBtn", () => Increment++);
        On("BtnLeft", OnClickMaskAction);
        On("BtnRight", OnClickRightBtn);
        FindComponent<InputField>("FragNumInput").EditEnded += _ => ReadCount();
    }

    protected override void UpdateDataUI()
    {
        m_tarFragment = PetManager.Instance.FragmentExchangeList.Find(static offer => offer.FragmentId == PetManager.Instance.FragmentId);
        m_maxFragment = (int)BackpackManager.Instance.OnGetGoodCount(m_tarFragment?.FragmentId ?? 0);
        SetText("contentT", Words.Of(RateText, m_tarFragment?.exchangeItemNum ?? 0));
        Increment = Math.Min(1, m_maxFragment);
    }

    private bool ReadCount()
    {
        var isNumber = long.TryParse(FindComponent<InputField>("FragNumInput").Text, out var count);
        Increment = isNumber ? (int)Math.Clamp(count, 0, m_maxFragment) : Increment;
        return isNumber;
    }

    private void OnClickRightBtn()
    {
        if (!ReadCount() || m_tarFragment is not { } offer)
        {
            return;
        }
        if (Increment < 1)
        {
            LinkNavigationManager.ItemNotEnoughToLink(offer.FragmentId, true, null, true);
            return;
        }
        ExchangeBoxUI.OpenExchangeBoxUI(offer.FragmentId, offer.exchangeItemId, Increment, offer.exchangeItemNum * Increment);
    }
}
