namespace Vexa.Sim.Players;

/// <summary>What invented careers are made of, read from "careers.json".</summary>
internal sealed record CareerSources(List<Region> Regions, List<string> LegendFirstNames, List<PlayingStyle> Styles, List<Era> Eras);

/// <summary>People who share names and home towns. No surname stands in two regions.</summary>
internal sealed record Region(List<string> Cities, List<string> FirstNames, List<string> LastNames);

/// <summary>
/// What an average player of this kind does in 36 minutes of his best years. The shots made are shares of those tried,
/// defence is the rating that players see, height is in metres.
/// </summary>
internal sealed record PlayingStyle(
    string Name,
    List<int> Positions,
    double TwosTried,
    double ThreesTried,
    double FreeThrowsTried,
    double TwosMade,
    double ThreesMade,
    double FreeThrowsMade,
    double OffensiveRebounds,
    double DefensiveRebounds,
    double Assists,
    double Steals,
    double Blocks,
    double Turnovers,
    int Defense,
    double Height,
    List<string> Nicknames);

/// <summary>How the game was played when a career began.</summary>
internal sealed record Era(int DraftYear, double ThreesFactor, double ReboundsFactor);
