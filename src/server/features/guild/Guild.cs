using System.Text.Json.Serialization;
using static Package.MemberTitleType;

namespace Practice;

/// <summary>A guild as it is stored. Features keep what they add to it with `Own`.</summary>
public sealed class Guild : Owner
{
    public long Id { get; set; }
    public string Name { get; set; } = "";
    public string Notice { get; set; } = "";
    public int Level { get; set; } = 1;

    /// <summary>Of those who may ask to be let in.</summary>
    public int LowestLevel { get; set; }

    /// <summary>Somebody decides about each applicant; otherwise all come in.</summary>
    public bool Verifies { get; set; }
    public long Fund { get; set; }
    public long Essence { get; set; }

    /// <summary>Its place in the last war; 0 for none.</summary>
    public int WarRank { get; set; }
    public List<GuildMember> Members { get; set; } = [];

    /// <summary>The first has waited longest.</summary>
    public List<GuildApplicant> Applicants { get; set; } = [];

    /// <summary>The newest comes last.</summary>
    public List<GuildLogTrace> Log { get; set; } = [];

    [JsonIgnore]
    public GuildMember Chairman => Members.Find(member => member.Title == MTT.Chairman) ?? Members[0];

    public GuildMember? Find(long role) => Members.Find(member => member.Role == role);

    public override string ToString() => Name;
}

public sealed class GuildMember
{
    public long Role { get; set; }
    public MTT Title { get; set; } = MTT.Normal;

    /// <summary>Seconds since 1970.</summary>
    public int Joined { get; set; }

    /// <summary>What the guild has had from him.</summary>
    public long Fund { get; set; }
}

/// <param name="Since">seconds since 1970</param>
public sealed record GuildApplicant(long Role, int Since);

/// <summary>All guilds of the world.</summary>
public sealed class GuildRoster
{
    public List<Guild> All { get; set; } = [];
}

/// <summary>What a role keeps when it changes its guild.</summary>
public sealed class GuildLife
{
    public long Contribution { get; set; }

    /// <summary>Others don't read its guild over its head.</summary>
    public bool IsHidden { get; set; }

    /// <summary>Until then no guild takes it; seconds since 1970.</summary>
    public int BarredUntil { get; set; }

    /// <summary>The refusal that says why.</summary>
    public int BarredFor { get; set; }

    /// <summary>When it may ask the same guild again.</summary>
    public Dictionary<long, int> AskAgain { get; set; } = [];
}
