using GameData;

namespace Game;

/// <summary>Bosses that the player follows are also told on his phone, when a message has the boss's number.</summary>
public partial class BossBookManager
{
    /// <summary>Sends the phone's settings as the player has left the book.</summary>
    public void SavePushSettings()
    {
        foreach (var row in BossPushes)
        {
            PushNotificationManager.Instance.SetItemSetting(row.id, BossDictionary[row.id].trackFlag);
        }
        PushNotificationManager.Instance.SendSetMessagePush();
    }

    /// <param name="pushIds">whom the player follows; the pages that he doesn't open must not forget it</param>
    public void InitBossPushSetting(List<int>? pushIds)
    {
        foreach (var boss in BossDictionary.Values)
        {
            boss.trackFlag = pushIds?.Contains(boss.bossId) == true;
        }
        foreach (var row in BossPushes)
        {
            PushNotificationManager.Instance.SetItemSetting(row.id, BossDictionary[row.id].trackFlag);
        }
        PushNotificationManager.Instance.IsBossItemSettings = true;
    }

    public void RefreshBossPushTag()
    {
        foreach (var row in BossPushes)
        {
            PushNotificationManager.Instance.RefreshPushTag(row.id, row.tab, 1);
        }
    }

    private IEnumerable<TuiSongTongZhi> BossPushes => DataReader<TuiSongTongZhi>.DataList.Where(row => BossDictionary.ContainsKey(row.id));
}
