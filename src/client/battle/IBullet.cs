namespace Game;

/// <summary>An effect that flies and strikes whom it meets.</summary>
public interface IBullet
{
    /// <summary>How many hits it lasts; at 0 it ends at once.</summary>
    int bulletLife { get; set; }
}
