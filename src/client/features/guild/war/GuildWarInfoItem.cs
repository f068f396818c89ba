/*
 * Fills one row of the list of own members, which GuildWarInfoUI makes and ranks by place in the
 * list.
 */
namespace Game;

/// <summary>What a member has gathered in the war, and where he is.</summary>
public class GuildWarInfoItem : BaseUIBehaviour
{
    private const int Medals = 3;

    /// <param name="rank">from 1</param>
    public void UpdateItem(GuildMemberInfoInGuildWarScene memberInfo, int rank)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        var hasMedal = rank is >= 1 and <= Medals;
        ShowPart("Top", hasMedal);
        // Emptied beside a medal, so that a row filled again doesn't keep an earlier number.
        SetText("TextRank", hasMedal ? "" : $"{rank}");
        if (hasMedal)
        {
            ResourceManager.SetIconSprite(FindComponent<Image>("Top"), GetRankIconName(rank));
        }
        SetText("TextName", memberInfo.RoleName);
        SetText("TextLV", $"Lv{memberInfo.RoleLv}");
        SetText("TextPower", $"{memberInfo.RoleFighting}");
        SetText("TextGive", $"{memberInfo.ResourceNum}");
        SetText("TextScene", GuildWarManager.GetMemberInSceneStatusDes(memberInfo.Status));
    }

    /// <summary>
    /// Rank 2 gives icon_paiming_2. Raising Medals needs a picture for each added rank.
    /// </summary>
    private static string GetRankIconName(int rank) => $"icon_paiming_{rank}";
}
