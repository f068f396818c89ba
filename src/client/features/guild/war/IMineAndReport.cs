namespace Game;

/// <summary>The view of the guilds' war with its two pages.</summary>
public interface IMineAndReport
{
    void ShowMine(bool isShow);

    void ShowReport(bool isShow);
}
