namespace Practice;

/// <summary>The city where two guilds fight for its mines.</summary>
public sealed class GuildWarCity : IFeature
{
    public void Register(Answers on)
    {
    }
}
