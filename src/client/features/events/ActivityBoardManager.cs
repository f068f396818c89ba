using System.Globalization;
using Package;

namespace Game;

/// <summary>The notices that greet the player: those that run now, by their categories, with their pictures from the web.</summary>
public sealed class ActivityBoardManager : BaseSubSystemManager
{
    private const string View = "ActivityBoardUI";

    private readonly WebPictures pictures = new();
    private bool isWaiting;

    private ActivityBoardManager()
    {
    }

    public static ActivityBoardManager Instance { get; } = new();

    /// <summary>There is something to read since the login.</summary>
    public bool IsActivityExist { get; private set; }

    public List<LoginTipsMainLabel2> Categories { get; private set; } = [];

    /// <summary>Both ends belong to it.</summary>
    public static bool IsDuringDate(LoginTipsSubLabel2 entry) =>
        Read(entry.startTime) <= TimeManager.Instance.PreciseServerTime && TimeManager.Instance.PreciseServerTime <= Read(entry.endTime);

    /// <summary>The picture from the web, or the one that the game brings along; null without any.</summary>
    public Texture? FindPicture(LoginTipsSubLabel2 entry) => pictures.Find(entry.webLink) ?? ResourceManager.GetCodeTexture(entry.picture);

    public override void Release()
    {
        pictures.Clear();
        Categories = [];
        IsActivityExist = false;
        isWaiting = false;
    }

    protected override void AddListener()
    {
        Answer<LoginTipsRes>(OnLoginTipsRes);
        Listen<bool>(EventNames.BroadcastOfTownUI, isVisible =>
        {
            if (isVisible && TownUI.IsFirstEnable && IsActivityExist)
            {
                isWaiting = true;
                Greet();
            }
        });
        Listen(UIManagerControl.EventNames.FakeHideAllUI, Greet);
    }

    /// <summary>Not over a scene that plays when the role comes to a place for the first time; its words stand where the board does.</summary>
    private void Greet()
    {
        if (UIManagerControl.Instance.IsFakeHideAllUI)
        {
            isWaiting |= UIManagerControl.Instance.IsOpen(View);
            UIManagerControl.Instance.HideUI(View);
        }
        else if (isWaiting)
        {
            isWaiting = false;
            LinkNavigationManager.OpenActivityBoardUI();
        }
    }

    /// <summary>Whatever the machine's language. What can't be read never runs.</summary>
    private static DateTime? Read(string time) => DateTime.TryParse(time, CultureInfo.InvariantCulture, out var moment) ? moment : null;

    private void OnLoginTipsRes(LoginTipsRes down)
    {
        Categories = down.labels;
        Categories.ForEach(static category => category.subLabels.RemoveAll(static entry => !IsDuringDate(entry)));
        Categories.RemoveAll(static category => category.subLabels.Count == 0);
        IsActivityExist |= Categories.Count > 0;
        foreach (var entry in Categories.SelectMany(static category => category.subLabels))
        {
            pictures.Fetch(entry.webLink, static () => ActivityBoardUI.Instance?.RefreshPicture());
        }
    }
}
