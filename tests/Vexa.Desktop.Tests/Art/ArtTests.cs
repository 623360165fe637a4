/*
 * Checks that drawn pictures are stable, distinct and fitting: emblems, faces, badges, shoes and
 * team colours. Most comparisons go through Draw, which renders a picture at 32 by 32 and hashes
 * its pixels, or through GetFace, which takes the face out of an AvatarView. Tests that need a
 * league create a DesktopWorld and found a sample career first, then change clubs or players in
 * place.
 */
using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Vexa.Desktop.Tests;

public class ArtTests
{
    /// <summary>
    /// Fixed results pin the choice down. If the way of picking changes, these fail, and every face
    /// or emblem chosen by key would change with it.
    /// </summary>
    [Theory]
    [InlineData("seattle", "motif", 38, 26)]
    [InlineData("vance", "hair", 7, 6)]
    [InlineData("a", "b", 1000, 861)]
    public void A_key_always_makes_the_same_choice(string key, string question, int count, int choice) =>
        Assert.Equal(choice, KeyedChoice.Pick(key, question, count));

    [AvaloniaFact]
    public void Every_picture_that_the_data_name_can_be_drawn_and_is_like_no_other()
    {
        // Achievements, skill badges and shoes only have to draw without an exception; just the
        // named pictures below are also compared with each other.
        Assert.All(GameAssets.Get<Achievements>().ListAchievements, achievement => Draw(AchievementBadge.Of(achievement)));
        Assert.All(GameAssets.Get<MyPlayerMetadata>().BadgesCategories.ListCategories.SelectMany(category => category.ListBadges), badge => Draw(SkillBadge.Of(badge, isLocked: false, null)));
        Assert.All(GameAssets.Get<MyPlayerMetadata>().MyPlayerItems.ListItems, shoe => Draw(ShoePicture.Of(shoe)));
        string[] drawn = [.. ArtKeys.All.Select(key => Draw(Picture.Find(key)))];
        // Names are paired with the hashes of their pictures, and those that share a hash are
        // listed, so a failure tells which names look alike.
        Assert.Empty(ArtKeys.All.Zip(drawn).GroupBy(pair => pair.Second).Where(same => same.Count() > 1).SelectMany(same => same.Select(pair => pair.First)));
    }

    [AvaloniaFact]
    public void Hundreds_of_players_have_faces_of_their_own()
    {
        // Sexes alternate, ages run from 17 to 75 and five roles take turns, but the key alone
        // already differs for each person.
        Person[] players = [.. Enumerable.Range(0, 400).Select(i => new Person($"player{i}", i % 2 == 0, 17 + i % 59, (Role)(i % 5)))];
        Assert.Equal(players.Length, players.Select(Casting.GetFace).Select(face => Draw(Paint(face))).Distinct().Count());
        // An equal copy must get an equal face, so the choice may depend on the values only and
        // not on the object.
        Assert.Equal(Casting.GetFace(players[7]), Casting.GetFace(players[7] with { }));
    }

    [AvaloniaFact]
    public void A_coach_has_the_face_that_goes_with_the_name()
    {
        using DesktopWorld world = new();
        // The names vary in case, hyphens, missing surname and leading space, since the first name
        // has to be found in all of these.
        string[] women = ["Emma Miller", "kate brown", "Zoe", "Marie-Claude Roy", "Conceicao Lima"];
        string[] men = ["James Hill", "JOAO Reis", "Jean-Pierre Blanc", " Andre Grace"];

        // One club might show the right one by chance.
        Assert.All(women.SelectMany(name => Show(name)), coach => Assert.True(coach.IsFemale, coach.Key));
        Assert.All(men.SelectMany(name => Show(name)), coach => Assert.False(coach.IsFemale, coach.Key));
        // Alex fits both, so among forty clubs both sexes must turn up.
        Assert.Equal(2, Show("Alex Wood").Select(coach => coach.IsFemale).Distinct().Count());

        // The same name in forty clubs: only the club's id differs, which shows whether the name
        // decides or the id.
        static IEnumerable<Person> Show(string name) => Enumerable.Range(0, 40).Select(club => Person.CoachOf(new BasketballTeam { Id = $"club {club}", CoachName = name }));
    }

    [AvaloniaFact]
    public async Task No_two_clubs_of_a_league_show_the_same_thing()
    {
        using DesktopWorld world = new();
        await SampleCareer.Found();
        List<BasketballTeam> clubs = BasketballDataContainer.Instance.GetSeason()!.ListTeams;
        BasketballTeam coachTeam = clubs.Single(club => club.Id == DataContainer.Instance.GetPlayerTeamId());
        // Two clubs now ask for the same logo. The coach's team has to keep its motif and the
        // other has to give way.
        coachTeam.Logo = clubs.First(club => club != coachTeam).Logo;
        // A made-up logo name has to find a motif too, and one that no other club in the league
        // shows.
        clubs[^1].Logo = "ic_team_of_a_mod";

        string[] motifs = [.. clubs.Select(club => ((EmblemPicture)TeamUiUtils.GetTeamLogo(club)).Design.Motif)];

        Assert.Equal(clubs.Count, motifs.Distinct().Count());
        Assert.Equal(EmblemDesign.Of(coachTeam.Logo).Motif, motifs[clubs.IndexOf(coachTeam)]);
    }

    [AvaloniaFact]
    public void Every_university_has_an_emblem_of_its_own()
    {
        using DesktopWorld world = new();
        IEnumerable<UniversityMetadata> universities = GameAssets.Get<UniversityMetadatas>().ListMetadatas;
        // The emblem is looked up by the university's name, so a renamed university needs a badge
        // under its new name.
        Assert.Distinct(universities.Select(university => EmblemDesign.Of(university.Name).Motif));
        Assert.All(universities, university => Assert.True(EmblemArt.Instance.Badges.ContainsKey(university.Name), university.Name));
    }

    [AvaloniaFact]
    public async Task The_shots_of_two_teams_never_have_the_same_color()
    {
        using DesktopWorld world = new();
        await SampleCareer.Found();
        List<BasketballTeam> clubs = BasketballDataContainer.Instance.GetSeason()!.ListTeams;
        // A very dark colour is put in on purpose, because Mark makes colours readable and may
        // bring two of them closer together.
        clubs[0].Color = "#002244";

        // Each pair is tried both ways round, as only the visitor's colour is adapted to the home
        // team's.
        Assert.All(clubs, home => Assert.All(clubs.Except([home]), visitor =>
        {
            Color one = AccentColors.Of(TeamUiUtils.GetTeamColor(home), isDark: true).Mark;
            Color other = AccentColors.Of(MatchColors.OfOther(home, visitor), isDark: true).Mark;
            // The differences of red, green and blue are added up: 40, 20 and 10 make 70, which is
            // still too close.
            Assert.True(Math.Abs(one.R - other.R) + Math.Abs(one.G - other.G) + Math.Abs(one.B - other.B) > 70, $"{home.Color} against {visitor.Color}: {one} and {other}");
        }));
    }

    [AvaloniaFact]
    public async Task The_coachs_team_keeps_its_color_away_from_home()
    {
        using DesktopWorld world = new();
        await SampleCareer.Found();
        List<BasketballTeam> clubs = BasketballDataContainer.Instance.GetSeason()!.ListTeams;
        BasketballTeam own = clubs.Single(club => club.Id == DataContainer.Instance.GetPlayerTeamId());
        BasketballTeam host = clubs.First(club => club != own);
        // The worst case: host and visitor wear the same colour, so one must change, and it has to
        // be the host.
        host.Color = own.Color;

        (Color home, Color visitor) = MatchColors.Of(host, own);

        Assert.Equal(TeamUiUtils.GetTeamColor(own), visitor);
        Assert.NotEqual(visitor, home);
    }

    [AvaloniaFact]
    public async Task A_picked_portrait_is_the_same_on_everybody_and_a_drawn_one_is_new()
    {
        using DesktopWorld world = new();
        await SampleCareer.Found();
        List<BasketballPlayer> players = BasketballDataContainer.Instance.GetSeason()!.ListTeams[0].ListPlayers;
        AvatarView cell = new();
        cell.LoadDefaultAvatar("default/npc_portrait_male_3");

        // With npc/ in front, the portrait is one fixed face for all players, the same that the
        // picker's cell shows for the default/ name.
        Assert.Equal([GetFace(cell)], players.Select(player => GetFace(player, "npc/npc_portrait_male_3")).Distinct());
        // With default/ in front, the name only steers the drawing: each player gets a face of his
        // own, which also differs from the one for an empty address.
        Assert.Equal(players.Count, players.Select(player => GetFace(player, "default/npc_portrait_male_3")).Distinct().Count());
        Assert.NotEqual(GetFace(players[0], "default/npc_portrait_male_3"), GetFace(players[0], ""));
        Assert.False(cell.SetPlayer((SportsPlayer?)null));
    }

    /// <summary>
    /// Every third picture is an emblem and the rest are portraits. Each emblem comes twice in
    /// different sizes, such as club 0 at 40 and 43 pixels, so mixing up equal designs would show.
    /// </summary>
    [AvaloniaFact]
    public void Pictures_drawn_together_are_those_drawn_one_by_one()
    {
        (Picture Picture, PixelSize Size)[] page = [.. Enumerable.Range(0, 60).Select(i => (
            i % 3 == 0 ? new EmblemPicture(EmblemDesign.Of($"club {i / 6}")) : Paint(Casting.GetFace(new Person($"somebody {i}", i % 2 == 0, 30, Role.Player))) as Picture,
            new PixelSize(40 + i, 40 + i)))];

        foreach (((Picture picture, PixelSize size), Bitmap together) in page.Zip(PictureDrawing.Draw(page)))
        {
            Assert.True(Read(together).SequenceEqual(Read(PictureDrawing.Draw([(picture, size)])[0])), $"{picture} is another one.");
        }
    }

    /// <summary>
    /// Overwrites the player's avatar and leaves it so; callers set the address they need with each
    /// call.
    /// </summary>
    private static Face GetFace(SportsPlayer player, string avatar)
    {
        player.AvatarUrl = avatar;
        AvatarView view = new();
        Assert.True(view.SetPlayer(player));
        return GetFace(view);
    }

    private static Face GetFace(AvatarView view) => Assert.IsType<PortraitPicture>(view.Source).Face;

    private static PortraitPicture Paint(Face face) => new(face, new Outfit(Clothes.Jersey, Avalonia.Media.Colors.Teal, Avalonia.Media.Colors.White), null);

    /// <summary>
    /// Equal hashes mean equal pixels at this size. Details too fine for 32 pixels don't count as a
    /// difference.
    /// </summary>
    private static string Draw(Picture picture) =>
        Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(Read(PictureDrawing.Draw([(picture, new PixelSize(32, 32))])[0])));

    /// <summary>
    /// Copies the pixels at four bytes each without gaps between rows. It disposes the bitmap, so a
    /// bitmap can be read only once.
    /// </summary>
    private static byte[] Read(Bitmap bitmap)
    {
        int row = bitmap.PixelSize.Width * 4;
        byte[] pixels = new byte[row * bitmap.PixelSize.Height];
        // The array must not be moved by the garbage collector while the bitmap writes to its
        // address.
        GCHandle pinned = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        bitmap.CopyPixels(new PixelRect(bitmap.PixelSize), pinned.AddrOfPinnedObject(), pixels.Length, row);
        pinned.Free();
        bitmap.Dispose();
        return pixels;
    }
}
