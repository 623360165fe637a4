namespace Vexa.Desktop.Art;

/// <summary>What someone is to the club, which decides how he is dressed.</summary>
public enum Role
{
    Player,
    Coach,
    Staff,
    Journalist,
    Fan,

    /// <summary>In white, with hair that a hat fits over.</summary>
    Chef,
}

/// <summary>A picture that the user brought along for somebody: where it comes from, and the id under which it is kept.</summary>
public sealed record OwnPicture(string Address, string Id);

/// <summary>What is known about someone whose portrait is drawn. The same key always gives the same face, which ages with the person.</summary>
public sealed record Person(string Key, bool IsFemale, int Age, Role Role)
{
    private const string PortraitPrefix = "npc_portrait_";
    private const int YoungestStaff = 22;
    private const int StaffAges = 38;
    private const int YoungestCoach = 38;
    private const int CoachAges = 28;
    private const int WomenAmongCoaches = 20;
    private const int YoungestFan = 16;
    private const int FanAges = 55;

    /// <summary>From 0, the darkest, to 9; drawn from the key when it is not known.</summary>
    public int? Skin { get; init; }

    /// <summary>Shows in his face; drawn from the key when it is not known.</summary>
    public Mood? Mood { get; init; }

    /// <summary>What he wears; chosen to suit his role when it is not known.</summary>
    public Clothes? Clothes { get; init; }

    /// <summary>Drawn from the key when nobody has chosen one.</summary>
    public Face? Face { get; init; }

    /// <summary>Shown in place of the drawn face, as soon as it is there.</summary>
    public OwnPicture? OwnPicture { get; init; }

    /// <summary>Who follows a coach has a face of his own. The career's coach keeps his wherever he goes, also from his days as a player.</summary>
    public static Person CoachOf(SportsTeam team) => CoachOf(team, isWoman: null);

    /// <summary>The coach of a career that is about to begin, as he will be in it.</summary>
    public static Person CoachOf(CareerPlan plan) => CoachOf(plan.CreateTeam(), plan.IsCoachWoman);

    /// <summary>Somebody of an event: one of the league's men or women, who looks the same once he has signed.</summary>
    public static Person Of(MpEventPlayer guest) =>
        new(guest.EventId, BasketballDataContainer.Instance.GetSeason()?.GetSeasonConfig().GetPlayersGender() == SportsPlayer.GenderFemale, guest.Age, Role.Player);

    /// <summary>One of the crowd: he has no name, but always the same face.</summary>
    public static Person Fan(int number)
    {
        string key = $"fan {number}";
        return new Person(key, number % 2 == 0, YoungestFan + KeyedChoice.Pick(key, "age", FanAges), Role.Fan);
    }

    /// <summary>A chef, or a judge of chefs. His colours were drawn with him.</summary>
    public static Person Of(StadiumChef chef, Role role)
    {
        PortraitArt art = PortraitArt.Instance;
        Person person = new(chef.Id, chef.IsFemale(), chef.Age, role);
        if (chef.SkinColor.Length > 0)
        {
            person = person with { Skin = Tones.FindNearest(TeamUiUtils.ParseColor(chef.SkinColor), art.Skins) };
        }

        return chef.HairColor.Length == 0 ? person : person with
        {
            Face = Casting.GetFace(person) with { HairColor = art.HairColors.Keys.ElementAt(Tones.FindNearest(TeamUiUtils.ParseColor(chef.HairColor), [.. art.HairColors.Values])) },
        };
    }

    /// <summary>Somebody of the game's own cast, such as "npc_portrait_female_7". Nothing when the name is none of theirs.</summary>
    public static Person? FromPortraitName(string name) => name.StartsWith(PortraitPrefix, StringComparison.Ordinal)
        ? new Person(name, name.Contains("female", StringComparison.Ordinal), YoungestStaff + KeyedChoice.Pick(name, "age", StaffAges), Role.Staff)
        : null;

    private static Person CoachOf(SportsTeam team, bool? isWoman)
    {
        PlayerProfile? profile = DataContainer.Instance.GetPlayer();
        PlayerProfile? own = Career.Mode.LeadsTeam && profile?.TeamId == team.Id ? profile : null;
        if (own?.FormerPlayer is { } former)
        {
            return Avatar.Of(former.Avatar, former.Id, former.IsFemale, former.Age + own.SeasonsCount - former.LastSeason) with { Role = Role.Coach, Clothes = null };
        }

        string key = $"{own?.GetTeamIdOf(1) ?? team.Id}/{team.CoachName}";
        PlayerProfile? told = own ?? (profile?.ClubsCoach == team.CoachName ? profile : null);
        isWoman ??= told?.IsWoman ?? GameAssets.Get<FirstNames>().IsWoman(team.CoachName) ?? KeyedChoice.Chance(key, "woman", WomenAmongCoaches);
        return new Person(key, isWoman.Value, YoungestCoach + KeyedChoice.Pick(key, "age", CoachAges), Role.Coach);
    }
}
