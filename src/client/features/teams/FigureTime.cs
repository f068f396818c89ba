using System.Collections;

namespace Game;

/// <summary>One or two large digits that count seconds, one count at a time.</summary>
public class FigureTime : UIBase<FigureTime>
{
    private const string ViewName = "Figure";
    private const string Digits = "peipeishuzi_";

    /// <summary>Units between two digits.</summary>
    private const float Gap = 10;

    public int time = 30;

    /// <summary>Counts up.</summary>
    public bool orderAdd = true;

    private Image num1;
    private Image num2;
    private Routine? counting;

    /// <summary>Hears whether the time was up.</summary>
    public Action<bool>? Over { get; set; }

    /// <summary>The running one begins anew.</summary>
    /// <param name="max">seconds</param>
    /// <param name="a">how dark it is behind</param>
    /// <param name="order">up</param>
    public static void Timer(int max, Action<bool>? callBack, Transform? parent, float a, bool mask, bool order) =>
        (Instance ?? UIManagerControl.Instance.OpenUI(ViewName, parent) as FigureTime)?.InitTime(max, callBack, a, mask, order);

    public static void CanleTimer(bool isEnd)
    {
        if (Instance is { } running)
        {
            running.Over?.Invoke(isEnd);
            CanleUI();
        }
    }

    public static void CanleUI() => UIManagerControl.Instance.UnLoadUIPrefab(ViewName);

    public void InitTime(int max, Action<bool>? callBack, float alph, bool mask, bool order)
    {
        (time, Over, orderAdd) = (max, callBack, order);
        SetMask(alph, mask, false);
        StopRoutine(counting);
        counting = StartRoutine(StartNum());
    }

    /// <summary>More than two digits aren't shown.</summary>
    public void Number(int num)
    {
        if (num is < 0 or > 99)
        {
            return;
        }
        num2.SceneObject.SetActive(num > 9);
        ResourceManager.SetIconSprite(num1, Digits + (num > 9 ? num / 10 : num));
        if (num > 9)
        {
            ResourceManager.SetIconSprite(num2, Digits + num % 10);
            var shift = (num1.RectTransform.Rect.Width + Gap) / 2;
            num1.RectTransform.AnchoredPosition = new Vector2(-shift, 0);
            num2.RectTransform.AnchoredPosition = new Vector2(shift, 0);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        num1 = FindComponent<Image>("number1");
        num2 = FindComponent<Image>("number2");
    }

    private IEnumerator StartNum()
    {
        for (var second = 1; second <= time; second++)
        {
            Number(orderAdd ? second : time + 1 - second);
            yield return new WaitSeconds(1);
        }
        CanleTimer(true);
    }
}
