namespace Game;

/// <summary>Waits for a fight, with one dot more every second.</summary>
public class FightWaitingUI : UIBase
{
    private const int MostDots = 4;

    private Text TextWaiting;
    private string text = "";
    private int dotNum;
    private float timeCal;

    protected override void Awake()
    {
        base.Awake();
        TextWaiting = FindComponent<Text>("TextWaiting");
        text = Words.Of(504999);
        TextWaiting.Content = text;
    }

    protected override void Update()
    {
        timeCal += FrameClock.DeltaTime;
        if (timeCal <= 1)
        {
            return;
        }
        timeCal = 0;
        TextWaiting.Content = text + new string('.', dotNum + 1);
        dotNum = (dotNum + 1) % MostDots;
    }
}
