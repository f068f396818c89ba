namespace Engine;

/// <summary>
/// Knows whose a key is, for the window reports also those that the input method has taken. As long as letter keys go
/// down and no letter comes, it composes, and the keys that edit do so there.
/// </summary>
internal sealed class InputMethod
{
    private int composed;

    /// <summary>Letters have come, so nothing is left to compose.</summary>
    public void Finish() => composed = 0;

    /// <param name="isCommand">Control or Alt is held: no letter will come.</param>
    public bool Takes(Key key, bool isCommand)
    {
        if (key is >= Key.A and <= Key.Z && !isCommand)
        {
            composed++;
        }
        if (composed == 0 || key is not (>= Key.Escape and <= Key.End or Key.KeypadEnter))
        {
            return false;
        }
        composed = key switch
        {
            Key.Backspace => composed - 1,
            Key.Escape or Key.Enter or Key.KeypadEnter => 0,
            _ => composed,
        };
        return true;
    }
}
