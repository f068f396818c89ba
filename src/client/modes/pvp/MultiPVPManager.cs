using Package;

namespace Game;

/// <summary>The battlefield, where teams fight each other.</summary>
public sealed class MultiPVPManager
{
    private const int Title = 621264;
    private const int NobodyText = 530108;
    private const int CancelText = 505113;
    private const int MakeTeamText = 505114;

    private MultiPVPManager()
    {
    }

    public static MultiPVPManager Instance { get; } = new();

    /// <param name="coolDown">seconds in which others are looked for</param>
    public void OpenMatchUI(int coolDown) => TeamBasicManager.Instance.OpenMatchUI(coolDown, true, null);

    /// <summary>Who looked alone may try it with a team.</summary>
    public void OnMatchFailedCallBack()
    {
        if (!TeamBasicManager.Instance.IsHaveTeam())
        {
            DialogBoxUIViewModel.Instance.ShowAsOKCancel(
                GameDataUtils.GetChineseContent(Title),
                GameDataUtils.GetChineseContent(NobodyText),
                null,
                () => TeamBasicManager.Instance.OnMakeTeamByDungeonType(DungeonType.ENUM.MultiPvp, [], SystemID.MultiPVP),
                GameDataUtils.GetChineseContent(CancelText),
                GameDataUtils.GetChineseContent(MakeTeamText));
        }
    }
}
