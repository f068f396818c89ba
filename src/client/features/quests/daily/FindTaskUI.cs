/*
 * Lets the player pick a whole number from one up to a limit. OnOpen stores the price and both
 * handlers, sets up the slider and reports the first value. After that each change of the slider
 * goes through OnChange to the caller's handler, which can call SetDetailFindTask or
 * SetDetailUseBatch to write the lines below; these read the stored fields and the slider again.
 * The right button hands the number over, the left one only closes.
 */
namespace Game;

/// <summary>Asks for a number with a slider: how many to use or to sell, or how many missed tasks to make up for.</summary>
public class FindTaskUI : UIBase<FindTaskUI>
{
    private const int FindText = 301038;
    private const int PriceText = 301039;
    private const int GoldText = 301040; // diamonds have the next
    private const int MostText = 530227;

    private Slider m_slider;
    private float mPrice;
    private bool mIsGold = true;
    private string mTaskName = "";
    private Action<float>? mChangeHandler;
    private Action<int>? mConfirmHandler;

    /// <param name="price">of one</param>
    /// <param name="onChange">writes the lines below the slider, see the two below</param>
    public void OnOpen(string title, int max, float price, string taskName, bool isGold, Action<float>? onChange, Action<int>? onConfirm)
    {
        (mPrice, mTaskName, mIsGold) = (price, taskName, isGold);
        (mChangeHandler, mConfirmHandler) = (onChange, onConfirm);
        SetUITextContentIfExist(FindComponent<Text>("titleName"), title);
        m_slider.MinValue = 1;
        // A limit of 0 still gives the range 1 to 1, so the maximum can't fall below the minimum.
        m_slider.MaxValue = Math.Max(1, max);
        m_slider.Value = max;
        // Called directly, so the texts are written even if the value stayed the same and the
        // slider raised no event.
        OnChange(m_slider.Value);
    }

    public void SetDetailFindTask()
    {
        var currency = Words.Of(mIsGold ? GoldText : GoldText + 1);
        // The total is multiplied before Gold cuts off the fraction: at a price of 2.5 with 3
        // chosen, 7 goes to the formatter, and 2 for a single one.
        Write(
            Words.Of(FindText, mTaskName, m_slider.MaxValue),
            Words.Of(PriceText, Gold(mPrice * m_slider.Value), currency, Gold(mPrice), currency));
    }

    /// <summary>
    /// Shows the limit, not the chosen number, and empties the price line.
    /// </summary>
    public void SetDetailUseBatch() => Write(Words.Of(MostText) + m_slider.MaxValue, "");

    protected override void InitUI()
    {
        base.InitUI();
        m_slider = FindComponent<Slider>("PNSlider");
        m_slider.WholeNumbers = true;
        m_slider.ValueChanged += OnChange;
        OnClick("BtnAdd", () => m_slider.Value++);
        OnClick("BtnSub", () => m_slider.Value--);
        OnClick("BtnLeft", Close);
        OnClick("BtnRight", OnConfirm);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
    }

    private static string Gold(float price) => AttrUtility.GetGoldValueStr((long)price);

    private void OnClick(string button, Action action) => FindComponent<ButtonCustom>(button).onClickCustom = _ => action();

    private void OnChange(float value)
    {
        SetUITextContentIfExist(FindComponent<Text>("PNNum"), value.ToString());
        mChangeHandler?.Invoke(value);
    }

    private void OnConfirm()
    {
        var number = (int)m_slider.Value;
        // The number is read before closing, and the handler runs last, so a window that it opens
        // comes after this one has closed.
        Close();
        mConfirmHandler?.Invoke(number);
    }

    private void Write(string content, string price)
    {
        SetUITextContentIfExist(FindComponent<Text>("txContent"), content);
        SetUITextContentIfExist(FindComponent<Text>("txPrice"), price);
    }
}
