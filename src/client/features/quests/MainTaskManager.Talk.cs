using GameData;

namespace Game;

/// <summary>Talks with people, which cover the town.</summary>
public partial class MainTaskManager
{
    /// <summary>The one whose talk covers the town; below 1 when none does.</summary>
    public int ShowTalkUINpc { get; set; }

    /// <summary>Who stands there and talks with the role; null when nobody does.</summary>
    public Transform? TalkPartner { get; set; }

    /// <summary>One of his usual lines.</summary>
    /// <returns>which; -1 when he says nothing</returns>
    public int OpenTalkUI(int npcId, Action? callback, bool isMask)
    {
        if (GodWeaponManager.Instance.WeaponLock)
        {
            Log.Info("对话被神器开关拦截!!!");
            return -1;
        }
        if (GameTables.Instance.Row<NPC>(npcId) is not { word.Count: > 0 } row)
        {
            return -1;
        }
        var index = Random.Shared.Next(row.word.Count);
        OpenTalkUI([row.word[index]], callback, isMask, npcId);
        return index;
    }

    /// <param name="talkIds">rows of the dialogues, or texts when one person says them all</param>
    /// <param name="callback">runs after the last line</param>
    /// <param name="npcId">who says the texts; otherwise 0</param>
    public void OpenTalkUI(List<int> talkIds, Action? callback, bool isMask, int npcId)
    {
        var views = UIManagerControl.Instance;
        if (GodWeaponManager.Instance.WeaponLock)
        {
            Log.Info("对话被神器开关拦截!!!");
            return;
        }
        if (views.IsOpen("TalkUI"))
        {
            return;
        }
        StopToNPC(false); // somebody's body may stand in the way, and the role would run against it for ever
        GuideManager.Instance.out_system_lock = true;
        if (MySceneManager.IsMainScene(MySceneManager.Instance.CurSceneID))
        {
            views.HideAllInNormalMiddleUIRoot("TalkUI"); // in a fight its scene hides the rest
        }
        var view = TalkUI.OpenView();
        if (talkIds.Count > 0)
        {
            views.HideUI("TownUI");
        }
        else
        {
            ShowTalkUINpc = 0;
            Log.Info("对话列表为空!!!");
        }
        view?.AddCallBack(talkIds, callback, isMask, npcId);
    }

    /// <summary>The one who stands before the role says something.</summary>
    public void NormalTalkUI()
    {
        var npcId = NpcId;
        if (OpenTalkUI(npcId, null, true) is >= 0 and var index)
        {
            SoundManager.Instance.PlayNPC(npcId, index);
        }
    }
}
