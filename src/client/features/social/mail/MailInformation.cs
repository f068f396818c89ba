using Package;

namespace Game;

/// <summary>A letter, and the time until it is thrown away.</summary>
public class MailInformation(MailInfo mailInfo)
{
    private TimeCountDown? timeCountDown;

    public MailInfo mailInfo { get; } = mailInfo;

    /// <param name="seconds">0 and less for a letter that stays</param>
    public void ResetTimeCountDown(int seconds)
    {
        timeCountDown?.Dispose();
        timeCountDown = seconds < 1 ? null : new TimeCountDown(seconds, TimeFormat.SECOND, Count, End, true);
    }

    private void Count() => mailInfo.timeoutSec = timeCountDown!.GetSeconds();

    private void End()
    {
        Count();
        MailManager.Instance.SendDelMail(mailInfo.id);
    }
}
