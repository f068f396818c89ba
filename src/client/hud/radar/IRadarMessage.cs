namespace Game;

/// <summary>What is known of the map of the scene that the role is in.</summary>
public interface IRadarMessage
{
    /// <summary>The id of its text.</summary>
    int MinimapName { get; }

    string Minimap { get; }

    int TitleIcon { get; }

    /// <summary>Four places of the scene, x and z in turn: the corners of the picture.</summary>
    List<float>? AnchorPoint { get; }

    /// <summary>The towns that one can travel to.</summary>
    List<RadarItemMessage>? RadarItemList { get; }

    /// <summary>What a press on the minimap opens: 1 the map, 2 the news of the guilds' war.</summary>
    int LinkWay { get; }
}
