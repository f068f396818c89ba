namespace Game;

/// <summary>A story in pictures, which the player turns like pages. Its template names them; an opener may name others.</summary>
public class AnimeUI : UIBase<AnimeUI>
{
    // Seconds.
    private const float FadeDelay = 0.5f;
    private const float FadeTime = 1;

    /// <summary>The textures of the pages are called by these numbers.</summary>
    public List<int> animeIds = [];

    private int index = -1;
    private RawImage bg;
    private BaseTweenAlphaBaseTime imgs;
    private TalkType talkType;
    private Action? AnimeEndCallBack;

    /// <summary>What the story belongs to.</summary>
    public enum TalkType
    {
        NpcTalk = 0,
        TaskTalk = 1,
        BeginTurnTalk = 2,
        EndeTurnTalk = 3,
    }

    /// <param name="CallBack">when the story has been closed</param>
    public void AddCallBack(TalkType type, Action CallBack) => (talkType, AnimeEndCallBack) = (type, CallBack);

    protected override void InitUI()
    {
        base.InitUI();
        bg = FindComponent<RawImage>("bg");
        imgs = XUtility.AddMissingComponent<BaseTweenAlphaBaseTime>(bg.SceneObject);
        imgs.SetAlpha(0);
        On("Pre", () => UpdateTexture(false));
        On("Next", () => UpdateTexture(true));
        On("Skip", () => UpdateAlpha(false));
    }

    protected override void Start()
    {
        if (animeIds.Count == 0)
        {
            CloseUI();
            return;
        }
        UpdateTexture(true);
        UpdateAlpha(true);
    }

    /// <param name="order">true for the next page; behind the last one the story ends</param>
    private void UpdateTexture(bool order)
    {
        var page = index + (order ? 1 : -1);
        if (page >= animeIds.Count)
        {
            UpdateAlpha(false);
            return;
        }
        index = Math.Max(page, 0);
        ShowPart("Pre", index > 0);
        ResourceManager.SetCodeTexture(bg, $"{animeIds[index]}");
    }

    /// <summary>One fade at a time: what is pressed meanwhile has to be pressed again.</summary>
    private void UpdateAlpha(bool Fadin)
    {
        if (imgs.IsAnimating)
        {
            return;
        }
        if (Fadin)
        {
            imgs.TweenAlpha(0, 1, FadeDelay, FadeTime);
        }
        else
        {
            imgs.TweenAlpha(1, 0, 0, FadeTime, CloseUI);
        }
    }

    private void CloseUI()
    {
        Close();
        UIManagerControl.Instance.UnLoadUIPrefab(prefabName);
        AnimeEndCallBack?.Invoke();
    }
}
