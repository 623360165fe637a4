using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Another coach at his window, or the player at his own. The picture follows the mode of the window, where there is day and night.</summary>
public sealed class CoachWindow : PictureView
{
    private Action? draw;

    /// <summary>Of one among many only the club's colour is seen; elsewhere his wallpaper hangs behind a coach.</summary>
    public bool IsSmall { get; set; }

    public CoachWindow() => ActualThemeVariantChanged += (_, _) => draw?.Invoke();

    /// <summary>Somebody as he receives visitors: before his wallpaper, with his titles on the sill.</summary>
    /// <param name="coach">As the studio describes him.</param>
    /// <param name="club">His club; the player's own is that of his career.</param>
    public void ShowAtHome(StudioUser coach, SportsTeam club)
    {
        draw = () => Source = Draw(club, 0, null) with
        {
            Wallpaper = FindWallpaper(coach),
            Titles = new SillTitles(coach.ContestTitles, coach.TowerTitles, coach.WeeklyLiveEventChampionTitles, coach.PassTitles),
        };
        draw();
    }

    /// <summary>Somebody of the online side, as the studio describes him. Nothing leaves the window dark.</summary>
    /// <param name="coach">Who stands there.</param>
    /// <param name="turn">To whom he looks, from -1 at the left to 1.</param>
    /// <param name="expression">A mouth; nothing for his usual one.</param>
    public void Show(StudioUser? coach, double turn = 0, string? expression = null) => Show(coach is null ? null : GetClub(coach), turn, expression, coach);

    /// <summary>The coach of a club.</summary>
    /// <param name="club">Nothing leaves the window dark.</param>
    /// <param name="turn">To whom he looks, from -1 at the left to 1.</param>
    /// <param name="expression">A mouth; nothing for his usual one.</param>
    /// <param name="owner">Whoever has chosen the wallpaper; nothing for somebody who isn't known online.</param>
    public void Show(SportsTeam? club, double turn = 0, string? expression = null, StudioUser? owner = null)
    {
        draw = () => Source = Draw(club, turn, expression) with { Wallpaper = owner is null || IsSmall ? null : FindWallpaper(owner) };
        draw();
    }

    /// <summary>His club without its players. It carries his id, by which his face is known.</summary>
    public static BasketballTeam GetClub(StudioUser coach)
    {
        BasketballTeam club = coach.CreateFakeTeam();
        (club.Id, club.CoachName) = (coach.Id ?? "", coach.Name ?? "");
        return club;
    }

    /// <summary>The scene that he has hung behind him; nothing where he likes the wall.</summary>
    public static string? FindWallpaper(StudioUser coach) => GameAssets.Get<MpVanityItems>().GetBackgroundById(coach.VanityBackgroundId)?.Url;

    private WindowPicture Draw(SportsTeam? club, double turn, string? expression)
    {
        ScenePicture room = ScenePicture.Of("window.room", club, isDay: ActualThemeVariant == ThemeVariant.Light);
        if (club is null || TeamUiUtils.GetPortrait(Person.CoachOf(club) with { OwnPicture = null }, club, hasGround: false) is not PortraitPicture coach)
        {
            return new WindowPicture(room, null);
        }

        return new WindowPicture(room, coach with { Face = coach.Face with { Turn = turn, Tilt = 0, Mouth = expression ?? coach.Face.Mouth } });
    }
}
