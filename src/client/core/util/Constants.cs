/*
 * Shared fixed values: star names, profession numbers, fallback texts, interface pivots, sorting
 * orders and event names. Nothing here runs beyond creating the pivots. The rules lie in how
 * values relate, above all in the sorting orders, where a larger number must stay larger.
 */
namespace Game;

public static class Const
{
    public const string STAR_ACTIVE_TRUE = "fb_star_1";
    public const string STAR_ACTIVE_FALSE = "fb_star_2";
}

public static class ProfessionID
{
    public const int BOY = 1;
    public const int GIRL = 2;
}

public static class StaticString
{
    /// <summary>For what has no data.</summary>
    public const string StringUnknow = "未知";
    public const string StringEmpty = "";
}

/// <summary>Pivots of interface elements.</summary>
public static class ConstVector2
{
    /// <summary>
    /// The first letter sets x (L 0, M 0.5), the second sets y (L 0, M 0.5, R 1). So LM is (0, 0.5)
    /// and ML is (0.5, 0).
    /// </summary>
    public static readonly Vector2 MM = new(0.5f, 0.5f);
    public static readonly Vector2 LM = new(0, 0.5f);
    public static readonly Vector2 MR = new(0.5f, 1);
    public static readonly Vector2 LR = new(0, 1);
    public static readonly Vector2 ML = new(0.5f, 0);
}

/// <summary>Sorting orders of the interface's roots and of the layers between them.</summary>
public static class ConstOfDepth
{
    public const int DEPTH_INTERNVAL = 10;
    public const int ROOT_ORDER_NOEVENTS = 1000;
    public const int ROOT_ORDER_NORMAL = 2000;
    public const int ROOT_ORDER_MIDDLE = 3000;
    /// <summary>
    /// The four guide orders lie above ROOT_ORDER_MIDDLE and below ROOT_ORDER_T1. They are
    /// consecutive, so no other whole number fits between two of them.
    /// </summary>
    public const int GuideUILayer1 = 10001;
    public const int GuideWidgetNO = 10002;
    public const int GuideUILayer2 = 10003;
    public const int GuideButtonSkip = 10004;
    public const int ROOT_ORDER_T1 = 14000;
    public const int ROOT_ORDER_T2 = 15000;
    public const int ROOT_ORDER_T3 = 16000;
    public const int ROOT_ORDER_T4 = 17000;
}

/// <summary>Events of the scene in which a role is created.</summary>
public static class CreateRotate
{
    /// <summary>
    /// Through nameof each event's text equals its constant's name, so renaming a constant also
    /// changes the event, and a listener using the old text as a literal stops matching.
    /// </summary>
    public const string CameraMoveEnter = nameof(CameraMoveEnter);
    public const string CameraMoveOut = nameof(CameraMoveOut);
    public const string RoleMoveRole = nameof(RoleMoveRole);
    public const string ClickCameraMove = nameof(ClickCameraMove);
    public const string UpdateSwitchMove = nameof(UpdateSwitchMove);
    public const string UpdateSwitchLightDim = nameof(UpdateSwitchLightDim);
    public const string DragRoleAround = nameof(DragRoleAround);
}
