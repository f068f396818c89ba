using GameData;

namespace Game;

/// <summary>Where the button of a system stands over the town.</summary>
public static class SystemOpenArea
{
    public const int Head = 1;
    public const int LeftMiddle = 2;
    public const int RightTop = 3;
    public const int RightBottom = 4;
    public const int RightBottomStorage = 5;
    public const int Instance = 6;
    public const int RightStorage = 7;
    public const int RightGodWeapon = 8;
    public const int RigthTopSpace = 100;
    public const int LeftMiddleSpace = 110;
}

// Where the guide points at when a system has just opened.
public static partial class SystemOpenManager
{
    private const int ButtonHeight = 110;

    public static List<SystemOpen> ButtonsOfLeftMiddle => field ??= InArea(SystemOpenArea.LeftMiddle);

    public static List<SystemOpen> ButtonsOfRightTop => field ??= InArea(SystemOpenArea.RightTop);

    /// <summary>The place of a button among those that are there, from 1 on.</summary>
    public static int GetIndexOfLeftMiddle(int areaIndex) => PlaceAmong(ButtonsOfLeftMiddle, areaIndex);

    public static int GetIndexOfRightTop(int areaIndex) => PlaceAmong(ButtonsOfRightTop, areaIndex);

    /// <summary>Scripts ask which buttons have to make room for a new one, and by how much: none has to.</summary>
    public static List<SceneObject>? GetBehinds(int area, int areaIndex, out List<Vector2>? offsets)
    {
        offsets = null;
        return null;
    }

    /// <summary>Opens the area of a button, so that it can be seen. False where there is none.</summary>
    /// <param name="position">in the world of the interface; as it was without a button</param>
    /// <param name="offset">to add to it: the button itself isn't there yet</param>
    public static bool GetTargetPosition(int areaId, int widgetId, ref Vector3 position, out Vector2 offset)
    {
        offset = Vector2.Zero;
        if (TownUI.Instance is not { } town)
        {
            Log.Error("TownUI is null");
            return false;
        }
        if (areaId == SystemOpenArea.LeftMiddle)
        {
            offset = new Vector2(0, -ButtonHeight * GetIndexOfLeftMiddle(2));
        }
        if (FindTarget(town, areaId, widgetId) is not { } target)
        {
            Log.Error($"指导目标为空!!!区域:{areaId}, 组件:{widgetId}");
            return false;
        }
        position = target.Position;
        return true;
    }

    private static Transform? FindTarget(TownUI town, int areaId, int widgetId)
    {
        switch (areaId)
        {
            case SystemOpenArea.Head:
                return town.FindTransform("HeadIcon");
            case SystemOpenArea.LeftMiddle:
                return town.FindTransform("ButtonsLeftBase");
            case SystemOpenArea.RightTop:
                town.SwitchTopRightButtonToShow();
                return Reveal(widgetId);
            case SystemOpenArea.RightBottomStorage:
                town.ForceOpenRightBottom();
                return Reveal(widgetId);
            case SystemOpenArea.Instance:
                return town.FindTransform("BigFight");
            case SystemOpenArea.RightStorage:
                town.CloseRightMoreButton();
                return town.FindTransform("DailyTask");
            case SystemOpenArea.RightGodWeapon:
                return town.FindTransform("GodWeaponButton");
            default:
                return null;
        }
    }

    private static Transform? Reveal(int widgetId)
    {
        var widget = WidgetSystem.FindWidgetOnUI(widgetId, true);
        widget?.SceneObject.SetActive(true);
        return widget;
    }

    private static int PlaceAmong(List<SystemOpen> buttons, int areaIndex) =>
        1 + buttons.Count(button => button.areaIndex < areaIndex && WidgetSystem.IsWidgetActiveSelf(button.widgetId));

    private static List<SystemOpen> InArea(int area) => DataReader<SystemOpen>.DataList.FindAll(row => row.area == area);
}
