namespace Game;

/// <summary>Short messages that rise from the middle of the screen and fade, one starting every 0.3 seconds at most.</summary>
public class ToastUI : UIBase<ToastUI>
{
    private const float PER_ONE_DURATION = 0.3f;
    private const float Rise = 180;

    private static readonly Color Yellow = Color.FromBytes(255, 235, 4);

    private readonly List<ToastUIItem> listPool = new();
    private readonly List<ToastData> listQueue = new();
    private Transform Pool;
    private float timeCal;

    public void ShowText(string text, float duration, float delay) => ShowText(text, Yellow, duration, delay);

    public void ShowText(string text, Color textColor, float duration, float delay) =>
        listQueue.Add(new ToastData { text = text, textColor = textColor, duration = duration, delay = delay });

    protected override void Preprocessing()
    {
        base.Preprocessing();
        isMask = false;
        isInterruptStick = false;
    }

    protected override void InitUI()
    {
        base.InitUI();
        Pool = FindTransform("Pool");
    }

    /// <summary>What was queued or rising when the view was hidden doesn't come back.</summary>
    protected override void OnEnable()
    {
        listQueue.Clear();
        foreach (var item in listPool.Where(item => !item.Unused))
        {
            item.GetComponent<BaseTweenAlphaBaseTime>()!.SetAlpha(0);
            Rest(item);
        }
    }

    protected override void Update()
    {
        if (listQueue.Count == 0)
        {
            return;
        }
        timeCal += FrameClock.DeltaTime;
        if (timeCal < PER_ONE_DURATION)
        {
            return;
        }
        timeCal = 0;
        var next = listQueue[0];
        listQueue.RemoveAt(0);
        Begin(next);
    }

    private static void Rest(ToastUIItem item)
    {
        item.Unused = true;
        item.SceneObject.SetActive(false);
    }

    private void Begin(ToastData data)
    {
        var item = listPool.Find(known => known.Unused) ?? MakeItem();
        if (item == null)
        {
            return;
        }
        item.Transform.LocalPosition = Vector3.Zero;
        item.Text = data.text;
        item.Unused = false;
        item.SceneObject.SetActive(true);
        item.GetComponent<BaseTweenAlphaBaseTime>()!.TweenAlpha(1, 0, data.delay, data.duration, () => Rest(item));
        item.GetComponent<BaseTweenPostion>()!.MoveTo(new Vector3(0, Rise, 0), 1);
    }

    private ToastUIItem? MakeItem()
    {
        var made = ResourceManager.GetInstantiate2Prefab("ToastUIItem");
        if (made == null)
        {
            return null;
        }
        ViewTools.SetParent(Pool, made, true);
        var item = made.GetComponent<ToastUIItem>()!;
        listPool.Add(item);
        return item;
    }

    public struct ToastData
    {
        public string text;
        public Color textColor;
        public float duration;
        public float delay;
    }
}
