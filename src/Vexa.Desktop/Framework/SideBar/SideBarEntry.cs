namespace Vexa.Desktop.Framework;

/// <summary>The main places of the game, in the order of the side bar.</summary>
public enum SideBarEntry
{
    NextGame,
    MyPlayer,
    Season,
    Clubhouse,
    Stadium,
    MinorTeam,
    Tiers,
    Jam,
    FrontOffice,
    Draft,
    Search,
    Inbox,
    News,
    Tasks,
    Online,
    Shop,
    More,
    Help,
}
