using Game;
using GameData;
using Action = System.Action;

namespace ViewGallery;

/// <summary>What the views of one feature show here. Every class of this kind is found by itself.</summary>
internal interface ISamples
{
    /// <summary>By the view's name. A view that shows enough by itself needs none; "BagUI.Gems" is a page of BagUI with a picture of its own.</summary>
    Dictionary<string, Action> Openers { get; }
}

internal static class Samples
{
    /// <summary>Those that players meet before they have a role.</summary>
    public static readonly string[] AtLogin = ["AccountUI", "ServerUI", "AnnouncementUI", "NoticeUI", "PreloadingUI", "DialogUpdateUI", "UpdateGiftUI"];

    /// <summary>What comes by itself when a sample makes the role stronger.</summary>
    public static readonly string[] OfLevels = ["LevelUpUI", "PetObtainUI", "YokeLevelupUI", "PVPUpUI"];

    /// <summary>Roots, views that the road itself passes, and the bar that lies over each view of a whole screen.</summary>
    public static readonly HashSet<string> Elsewhere = ["UICanvasNoEvents", "UICanvasEvents", "LoginUI", "SelectRoleUI", "LoadingUI", "RoleListUI", "CurrenciesUI"];

    /// <summary>What stays between two views.</summary>
    public static readonly HashSet<string> Standing = ["LoginUI", "TownUI", "ControlStick", "ChatTipUI"];

    /// <summary>Those that leave the screen black around them.</summary>
    public static readonly HashSet<string> Dark = ["FadeUI", "MultiCheckUI", "ChapterUI"];

    private static readonly Dictionary<string, Action> Openers = typeof(ISamples).Assembly.GetTypes()
        .Where(static type => type.IsClass && type.IsAssignableTo(typeof(ISamples)))
        .SelectMany(static type => ((ISamples)Activator.CreateInstance(type)).Openers)
        .ToDictionary();

    /// <summary>For what a view asks it about.</summary>
    public static RunningServer Server { get; set; }

    public static IEnumerable<string> Pages => Openers.Keys.Where(static view => view.Contains('.'));

    /// <summary>Once the view is there, which may take an answer of the server.</summary>
    public static void When(Func<bool> isReady, Action then) => TimerHeap.AddTimer(100, 0, () =>
    {
        if (isReady())
        {
            then();
        }
        else
        {
            When(isReady, then);
        }
    });

    public static void Open(string view)
    {
        if (Openers.TryGetValue(view, out var open))
        {
            open();
            return;
        }
        var row = DataReader<UINameTable>.DataList.Find(row => row.name == view);
        UIManagerControl.Instance.OpenUI(view, WidgetSystem.GetRoot(row.parent));
    }
}
