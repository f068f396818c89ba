using Package;

namespace Game;

/// <summary>A guild that was busy enough for the war of the week.</summary>
public class GuildWarQualificationItem : BaseUIBehaviour
{
    public void UpdateItem(GuildParticipantInfo guild)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        FindComponent<RankingRow>("Row").Show(guild.rank);
        SetText("TextName", GuildWarVSInfoUI.NameOf(guild));
        SetText("TextLV", $"Lv{guild.lv}");
        SetText("TextPower", $"{guild.fighting}");
        SetText("TextActivePoint", $"{guild.activity}");
    }
}
