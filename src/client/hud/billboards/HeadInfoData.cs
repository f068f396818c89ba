namespace Game;

/// <summary>A name plate: whose it is, what it says, and the switches that decide whether that is seen.</summary>
public class HeadInfoData(long uuid, int actorType, Transform anchor, HeadInfoUnit unit)
{
    public long uuid { get; } = uuid;

    public int actorType { get; } = actorType;

    /// <summary>Over the head; it goes with its actor.</summary>
    public Transform Anchor { get; } = anchor;

    public HeadInfoUnit Unit { get; } = unit;

    /// <summary>Near enough, and not between the camera and the player's role.</summary>
    public bool isShowOfDistance { get; set; }

    /// <summary>Alive and not hidden.</summary>
    public bool isShowOfLogic { get; set; } = true;

    /// <summary>Not one too many.</summary>
    public bool isShowOfAVC { get; set; } = true;

    /// <summary>It doesn't lie on the name of somebody nearer.</summary>
    public bool hasRoom { get; set; } = true;

    // What the scene wants of its kind.
    public bool isShowName { get; set; }

    public bool isShowTitle { get; set; }

    public bool isShowGuildTitle { get; set; }

    public bool isShowCommonIcon { get; set; }

    public bool isBloodBarScene { get; set; }

    /// <summary>False for who never has a bar.</summary>
    public bool isBloodBarOff { get; set; } = true;

    /// <summary>False as long as nobody has hurt it.</summary>
    public bool isBloodBarOff2 { get; set; } = true;

    public string name { get; set; } = "";

    /// <summary>0 for none, as the icon.</summary>
    public int titleId { get; set; }

    public string guildTitle { get; set; } = "";

    public int commonIcon { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float bloodFillAmount { get; set; }

    public bool IsSeen => isShowOfDistance && isShowOfLogic && isShowOfAVC && hasRoom;

    public bool HasBloodBar => isBloodBarScene && isBloodBarOff && isBloodBarOff2;

    /// <summary>False: it needs no place, since nothing of it could be seen.</summary>
    public bool IsOn => isShowOfLogic && isShowOfAVC && (isShowName || isShowTitle || isShowGuildTitle || isShowCommonIcon || HasBloodBar);
}
