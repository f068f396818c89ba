namespace Game;

/// <summary>Sorting orders of the interface's roots and of the layers between them.</summary>
public static class ConstOfDepth
{
    public const int DEPTH_INTERNVAL = 10;
    public const int ROOT_ORDER_NOEVENTS = 1000;
    public const int ROOT_ORDER_NORMAL = 2000;
    public const int ROOT_ORDER_MIDDLE = 3000;
    public const int GuideUILayer1 = 10001;
    public const int GuideWidgetNO = 10002;
    public const int GuideUILayer2 = 10003;
    public const int GuideButtonSkip = 10004;
    public const int ROOT_ORDER_T1 = 14000;
    public const int ROOT_ORDER_T2 = 15000;
    public const int ROOT_ORDER_T3 = 16000;
    public const int ROOT_ORDER_T4 = 17000;
}
