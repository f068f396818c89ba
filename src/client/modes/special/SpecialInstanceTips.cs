namespace Game;

/// <summary>What a banner over a special fight tells.</summary>
public enum DefendFightTips
{
    AllRoleLoaded = 1,
    BossEnter = 2,
    TaskAchieve = 10,
}

/// <summary>A banner that comes and goes over a fight: somebody strong drops in, or the task is done.</summary>
public class SpecialInstanceTips : UIBase<SpecialInstanceTips>
{
    private const int Sound = 10038;
    private const string Animation = "DefendEnterAnim";

    private Action? endCallBack;

    public void SetInit(DefendFightTips type, Action? callBack)
    {
        SoundManager.PlayUI(Sound, false);
        endCallBack = callBack;
        var (ground, icon, words) = type == DefendFightTips.BossEnter ? ("qdlrd", "qdlricon", "qdlrz") : ("rwwqd", "rwwqicon", "rwwqz");
        Set("ImageBG1", ground);
        Set("ImageBG2", icon);
        Set("ImageBG3", words);
        GetComponent<Animator>()!.Play(Animation, 0);
    }

    /// <summary>Called by the end of the animation.</summary>
    public void EndCallBack()
    {
        endCallBack?.Invoke();
        Close();
    }

    private void Set(string part, string sprite) => ResourceManager.SetCodeSprite(FindComponent<Image>(part), sprite);
}
