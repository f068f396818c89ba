/*
 * Draws one plate from a HeadInfoData and serves one actor after another. InitUI finds the parts,
 * Dress sets colours and the kind of bar for an actor type, and RefreshAll shows or hides the
 * parts and stacks them by a running height. Dress has to come before the first refresh, because
 * ShowBloodBar switches the bar that bloodBarType names. Of the actor the unit keeps only the kind
 * of bar and the measured size; flags and texts are read from the data at each refresh.
 */
using GameData;

namespace Game;

/// <summary>
/// The plate over a head. From below: the blood bar, the name, the guild, the title, an icon; what isn't there leaves no gap.
/// </summary>
public class HeadInfoUnit : BaseUIBehaviour
{
    private const float HEIGHT_NAME = 26;
    private const float HEIGHT_GUILDTITLE = 24;
    private const float HEIGHT_TITLE = 28;

    // Heights of all above the bar, without and with one.
    private const float InfoPosY1 = 2;
    private const float InfoPosY2 = 16;

    // How a title is shown.
    private const int TitleAsText = 1;
    private const int TitleAsIcon = 2;

    private Transform m_nodeInfo;
    private Text m_lblName;
    private Text m_lblTitle;
    private Text m_lblGuildTitle;
    private Image m_spTitleIcon;
    private Image m_spCommonIcon;
    private Image m_spBloodBar1Bg;
    private Image m_spBloodBar1Fg;
    private Image m_spBloodBar2Bg1;
    private Image m_spBloodBar2Fg;
    /// <summary>
    /// The template's size of the bar without a frame, to which SetBloodBarSize falls back.
    /// </summary>
    private Vector2 usualBarSize;

    /// <summary>Of the name and what stands above it, also while they are hidden.</summary>
    private Vector2 size;
    private int bloodBarType;

    /// <summary>
    /// Depends on bloodBarType, so it names the right background only after Dress.
    /// </summary>
    private Image Bar => bloodBarType is BloodBarType.Red2 or BloodBarType.Green2 ? m_spBloodBar2Bg1 : m_spBloodBar1Bg;

    /// <summary>Colours and bar of a kind. Whoever had the plate before may have been another.</summary>
    public void Dress(int actorType)
    {
        bloodBarType = BloodBarType.Of(actorType);
        m_lblName.Color = TextColorMgr.RGB.GetColor(NameColor(actorType));
        m_lblTitle.Color = TextColorMgr.RGB.GetColor(actorType == ActorType.Player ? 102 : 104);
        // Both backgrounds go off here because a refresh touches only the one of the present kind;
        // the other would stay visible from the actor before.
        m_spBloodBar1Bg.SceneObject.SetActive(false);
        m_spBloodBar2Bg1.SceneObject.SetActive(false);
        // An empty list matches neither pattern, so width and height both return to the
        // template's. A list such as [80, 0] would change the width alone.
        SetBloodBarSize([]);
        switch (bloodBarType)
        {
            case BloodBarType.DefaultRed:
                ResourceManager.SetIconSprite(m_spBloodBar1Fg, "xiaoguaixuetiao2");
                break;
            case BloodBarType.DefaultGreen:
                ResourceManager.SetIconSprite(m_spBloodBar1Fg, "cwxuetiao");
                break;
            case BloodBarType.Red2:
                ResourceManager.SetIconSprite(m_spBloodBar2Bg1, "fight_bloodframe_1");
                ResourceManager.SetIconSprite(m_spBloodBar2Fg, "fight_bloodframe_3");
                break;
            case BloodBarType.Green2:
                ResourceManager.SetIconSprite(m_spBloodBar2Bg1, "fight_greenframe_1");
                ResourceManager.SetIconSprite(m_spBloodBar2Fg, "fight_greenframe_3");
                break;
        }
    }

    public void RefreshAll(HeadInfoData data)
    {
        var isNameShown = data.isShowName && data.IsSeen;
        m_lblName.SceneObject.SetActive(isNameShown);
        m_lblName.Content = IsPet(data.actorType) ? TextColorMgr.FilterColor(data.name).Plain() : data.name;
        // The running height is where the next part stands. With name, guild and a title in words,
        // the guild stands at 26, the title at 26 + 24 = 50 and the icon at 50 + 28 = 78; without
        // the name they each move down by 26.
        var height = isNameShown ? HEIGHT_NAME : 0;
        height += ShowGuildTitle(data, height);
        height += ShowTitle(data, height);
        ShowCommonIcon(data, height);
        ShowBloodBar(data);
        // Comes after the parts are switched, since WidthOf counts only active lines. While the
        // plate is hidden the last size is kept, so GetBounds still tells how much room it would
        // need. The width comes from the lines of text alone, and the height leaves out the common
        // icon.
        if (data.IsSeen)
        {
            size = new Vector2(MathF.Max(WidthOf(m_lblName), MathF.Max(WidthOf(m_lblGuildTitle), WidthOf(m_lblTitle))), height);
        }
    }

    /// <summary>Its lower left and upper right on the layer.</summary>
    public (Vector2 Low, Vector2 High) GetBounds()
    {
        var foot = new Vector2(Transform.LocalPosition.X, Transform.LocalPosition.Y);
        // The foot is the middle of the lower edge. At (100, 200) with a size of 60 by 78 this
        // gives (70, 200) and (130, 278).
        return (foot with { X = foot.X - size.X / 2 }, foot + size with { X = size.X / 2 });
    }

    public void ShowBloodBar(HeadInfoData data)
    {
        var isShown = data.HasBloodBar && data.IsSeen;
        Bar.SceneObject.SetActive(isShown);
        // Both fills are set, so it doesn't matter here which kind of bar is in use.
        m_spBloodBar1Fg.FillAmount = m_spBloodBar2Fg.FillAmount = data.bloodFillAmount;
        // Without a bar the whole block of name, guild, title and icon sinks from 16 to 2 and
        // closes the gap.
        PlaceAt(m_nodeInfo, isShown ? InfoPosY2 : InfoPosY1);
    }

    /// <summary>Of the bar without a frame. 0 and what is missing stay as the template has them.</summary>
    public void SetBloodBarSize(List<int> bloodBarSize) => m_spBloodBar1Bg.RectTransform.SizeDelta = new Vector2(
        bloodBarSize is [> 0 and var width, _, ..] ? width : usualBarSize.X,
        bloodBarSize is [_, > 0 and var height, ..] ? height : usualBarSize.Y);

    protected override void InitUI()
    {
        m_nodeInfo = FindTransform("Info");
        m_lblName = FindComponent<Text>("Name");
        m_lblTitle = FindComponent<Text>("Title");
        m_lblGuildTitle = FindComponent<Text>("GuildTitle");
        m_spTitleIcon = FindComponent<Image>("TitleIcon");
        m_spCommonIcon = FindComponent<Image>("ComIcon");
        m_spBloodBar1Bg = FindComponent<Image>("BloodBar1Bg");
        m_spBloodBar1Fg = FindComponent<Image>("BloodBar1Fg");
        m_spBloodBar2Bg1 = FindComponent<Image>("BloodBar2Bg1");
        m_spBloodBar2Fg = FindComponent<Image>("BloodBar2Fg");
        // Has to be read before the first SetBloodBarSize, which writes over this same value.
        usualBarSize = m_spBloodBar1Bg.RectTransform.SizeDelta;
    }

    /// <summary>A row of the table of colours; 0 for what brings its own.</summary>
    private static int NameColor(int actorType) => actorType switch
    {
        ActorType.Player => 101,
        ActorType.PlayerPet => 108,
        ActorType.PlayerTeammate => 105,
        ActorType.PlayerTeammatePet => 109,
        ActorType.PlayerEnemy => 106,
        ActorType.PlayerEnemyPet => 110,
        ActorType.PlayerOther => 111,
        ActorType.PlayerOtherPet => 112,
        ActorType.CityPlayer => 103,
        ActorType.NPC => 107,
        ActorType.Monster_Elite or ActorType.Monster_Small => 106,
        _ => 0,
    };

    private static float WidthOf(Text line) => line.SceneObject.ActiveSelf ? line.PreferredWidth : 0;

    private static bool IsPet(int actorType) =>
        actorType is ActorType.PlayerPet or ActorType.PlayerTeammatePet or ActorType.PlayerEnemyPet or ActorType.PlayerOtherPet;

    private static void PlaceAt(Transform part, float height) => part.LocalPosition = part.LocalPosition with { Y = height };

    /// <returns>the height that it takes</returns>
    private float ShowGuildTitle(HeadInfoData data, float height)
    {
        // An empty guild title counts as hidden and takes no height, so the title moves down into
        // its place.
        var isShown = data.isShowGuildTitle && data.IsSeen && data.guildTitle.Length > 0;
        m_lblGuildTitle.SceneObject.SetActive(isShown);
        if (!isShown)
        {
            return 0;
        }
        m_lblGuildTitle.Content = data.guildTitle;
        PlaceAt(m_lblGuildTitle.Transform, height);
        return HEIGHT_GUILDTITLE;
    }

    /// <summary>Pictures are shown of all, words only of players in town.</summary>
    private float ShowTitle(HeadInfoData data, float height)
    {
        // The table is asked only for a title that may be seen. Otherwise the row is null, which
        // makes both tests below false and switches words and picture off.
        var row = data is { isShowTitle: true, IsSeen: true, titleId: > 0 } ? DataReader<ChengHao>.Get(data.titleId) : null;
        // The "or" belongs to the pattern of the actor type, so the way of display must fit for
        // both kinds of player. For other actors a title in words is not shown and takes no
        // height.
        var isText = row is { displayWay: TitleAsText } && data.actorType is ActorType.Player or ActorType.CityPlayer;
        var isIcon = row is { displayWay: TitleAsIcon };
        m_lblTitle.SceneObject.SetActive(isText);
        m_spTitleIcon.SceneObject.SetActive(isIcon);
        if (isText)
        {
            // The icon column holds the number of a text here, but that of a picture in the other
            // case.
            m_lblTitle.Content = Words.Of(row!.icon);
            PlaceAt(m_lblTitle.Transform, height);
            return HEIGHT_TITLE;
        }
        if (isIcon)
        {
            ResourceManager.SetSprite(m_spTitleIcon, GameDataUtils.GetIcon(row!.icon));
            // The picture must have its own size before its height is read below, as that height
            // is what lifts the common icon.
            m_spTitleIcon.SetNativeSize();
            PlaceAt(m_spTitleIcon.Transform, height);
            return m_spTitleIcon.RectTransform.Size.Y;
        }
        return 0;
    }

    private void ShowCommonIcon(HeadInfoData data, float height)
    {
        var isShown = data is { isShowCommonIcon: true, IsSeen: true, commonIcon: > 0 };
        m_spCommonIcon.SceneObject.SetActive(isShown);
        if (isShown)
        {
            ResourceManager.SetSprite(m_spCommonIcon, GameDataUtils.GetIcon(data.commonIcon));
            // Nothing stands above this icon, so no height is handed back.
            PlaceAt(m_spCommonIcon.Transform, height);
        }
    }
}
