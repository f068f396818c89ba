/*
 * Lists the guild's applicants and can refuse them together. Opening it and each
 * UpdateGuildApplication event run RefreshUI, which rebuilds the rows from GuildManager; answers
 * change nothing here until that event comes.
 */
using Package;

namespace Game;

/// <summary>Who wants to be let into the guild. It closes with the last answer.</summary>
public class GuildApplicationUI : UIBase<GuildApplicationUI>
{
    private ListPool rows;

    protected override void InitUI()
    {
        base.InitUI();
        rows = FindComponent<ListPool>("Contair");
        On("BtnRefuseAll", static () => GuildManager.Instance.SendRefuseGuildApplicant(
            [.. (GuildManager.Instance.ApplicationPlayers ?? []).Select(static applicant => applicant.roleId)]));
    }

    protected override void AddListeners() => Listen(EventNames.UpdateGuildApplication, RefreshUI);

    protected override void UpdateDataUI() => RefreshUI();

    private void RefreshUI()
    {
        // Copied once, so the row count and the indexes below belong to the same list. Null counts
        // as empty and closes the view, too.
        ApplicantInfo[] shown = [.. GuildManager.Instance.SortApplicationPlayers ?? []];
        if (shown.Length == 0)
        {
            Close();
            return;
        }
        rows.Create(shown.Length, index => rows.GetItemComponent<GuildApplicationItem>(index).RefreshUI(shown[index]));
    }
}
