namespace Game;

/// <summary>Commands to a scroll view as values, so that a model can give them: the command, its page or index, and 1 for at once.</summary>
public static class ListShifts
{
    public const int Move2Next = 1;
    public const int Move2Previous = 2;
    public const int Move2First = 3;
    public const int Move2Last = 4;
    public const int Move2Page = 5;
    public const int Move2Index = 6;

    public static Vector3 GetShift(int shiftType, int arg, bool bRightNow) => new(shiftType, arg, bRightNow ? 1 : 0);

    public static void ResetShift(ref Vector3 shift) => shift = Vector3.Zero;

    /// <summary>Moves to a place are repeated once the content has grown: rows often come after the command.</summary>
    public static void SetShift(ScrollRectCustom? src, object? arg)
    {
        if (src == null || arg is not Vector3 shift)
        {
            return;
        }
        switch ((int)shift.X)
        {
            case Move2Next:
                src.Move2Next();
                break;
            case Move2Previous:
                src.Move2Previous();
                break;
            case Move2First or Move2Last or Move2Page or Move2Index:
                Move(src, shift);
                src.OnHasBuilt = () => Repeat(src, shift);
                break;
        }
    }

    private static void Repeat(ScrollRectCustom src, Vector3 shift)
    {
        if ((int)shift.X != Move2Page || shift.Y < src.GetPageNum())
        {
            src.OnHasBuilt = null;
            Move(src, shift);
        }
    }

    private static void Move(ScrollRectCustom src, Vector3 shift)
    {
        var (place, isRightNow) = ((int)shift.Y, shift.Z == 1);
        switch ((int)shift.X)
        {
            case Move2First:
                src.Move2First(isRightNow);
                break;
            case Move2Last:
                src.Move2Last(isRightNow);
                break;
            case Move2Page:
                src.Move2Page(place, isRightNow);
                break;
            case Move2Index:
                src.Move2Index(place, isRightNow);
                break;
        }
    }
}
