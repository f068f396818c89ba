namespace Game;

/// <summary>A result that the player leaves alone ends by itself: a line tells the seconds.</summary>
/// <param name="words">the text with the seconds</param>
public class ExitCountDown(Text line, int words = ExitCountDown.UsualWords)
{
    private const int UsualWords = 530159;

    private TimeCountDown? running;

    /// <summary>Another one in place of the one that runs.</summary>
    public void Start(int seconds, Action? end)
    {
        Stop();
        running = new TimeCountDown(seconds, TimeFormat.SECOND, ShowRest, End, true);

        void ShowRest() => line.Content = Words.Of(words, running!.Seconds);

        void End()
        {
            Stop();
            end?.Invoke();
        }
    }

    /// <summary>Who reads what everybody has done isn't led out meanwhile.</summary>
    public void OpenStatistics()
    {
        Stop();
        InstanceDamageCal.OpenView();
    }

    /// <summary>Whoever leaves by a button isn't led out a second time.</summary>
    public void Stop()
    {
        if (running != null)
        {
            running.Dispose();
            running = null;
            line.Content = "";
        }
    }
}
