using Package;

namespace Game;

/// <summary>Who has slain a boss.</summary>
public class BossBookSlayRecordUI : BossBookRecordUI<BossBookSlayRecordUI>
{
    private const int TitleText = 517511;
    private const int LineText = 517513;

    public void SetSlayLog(int bossId, List<BossKilledLog> logList) => Fill(
        NameOf(bossId) + Words.Of(TitleText),
        logList,
        (cell, entry) => cell.Show(Words.Of(LineText, TimeOf(entry.dateTimeSec), HomeOf(bossId), entry.roleName)));
}
