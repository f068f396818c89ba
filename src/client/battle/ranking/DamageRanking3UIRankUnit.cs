/*
 * Fills one line of the damage ranking, with the damage written the way an Hp value is and the
 * share left blank unless it is above 0.
 */
namespace Game;

public class DamageRanking3UIRankUnit : BaseUIBehaviour
{
    private Text rank;
    private Text title;
    private Text damage;
    private Text share;

    public void SetData(DamageRanking3Message data, bool isByServer)
    {
        rank.Content = data.rank.ToString();
        title.Content = NameOf(data, isByServer);
        damage.Content = AttrUtility.GetAttrValueDisplay(AttrType.Hp, data.damage);
        share.Content = data.share > 0 ? data.share + "%" : "";
    }

    protected override void InitUI()
    {
        rank = FindComponent<Text>("Rank");
        title = FindComponent<Text>("RoleName");
        damage = FindComponent<Text>("Damage");
        share = FindComponent<Text>("Share");
    }

    /// <summary>
    /// The order of the cases matters: without a server the plain name stands; with one, a ranking
    /// of servers shows its name alone, and a ranking of roles adds it in brackets.
    /// </summary>
    private static string NameOf(DamageRanking3Message data, bool isByServer) => data.game_id switch
    {
        <= 0 => data.name,
        var server when isByServer => LoginManager.Instance.GetServerInfoNameByID(server, false),
        var server => $"{data.name}({LoginManager.Instance.GetServerInfoNameByID(server, true)})",
    };
}
