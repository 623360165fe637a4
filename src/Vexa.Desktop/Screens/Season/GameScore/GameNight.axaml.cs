using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>The evening of a match: how it ended, in a word and in faces, who played best, and who led after each basket.</summary>
public sealed partial class GameNight : GameControl
{
    /// <summary>Of what belongs to the loser.</summary>
    private const double Faded = 0.62;

    /// <summary>In two lines letters can't be larger than this share of a line that stands alone.</summary>
    private const double HalfHeight = 0.42;

    /// <summary>So many letters fit into one line at full size.</summary>
    private const double FullLine = 4;

    private BasketballPlayer? own;
    private BasketballPlayer? best;

    public GameNight()
    {
        InitializeComponent();
        // The word stands behind their heads; who played, and how it ended, is always read.
        Crew.FindWords = () => Result.Bounds.Deflate(new Thickness(WordPlace.Bounds.Right, 0, 0, 0));
        OwnGame.Opened += () => PlayerOpened?.Invoke(own!);
        BestGame.Opened += () => PlayerOpened?.Invoke(best!);
        Article.IssueOpened += () => IssueOpened?.Invoke();
    }

    public event Action<BasketballPlayer>? PlayerOpened;

    public event Action? IssueOpened;

    /// <param name="game">A finished match.</param>
    /// <param name="season">Where those play now who have left since.</param>
    /// <param name="decided">What else the match has decided; nothing when it was one of many.</param>
    public void Show(PlayedGame game, BasketballSeason season, string? decided)
    {
        BasketballTeam told = game.Told, opponent = game.Opponent;
        bool hasWon = game.Winner == told;
        Hall.Team = told;
        Hall.Scene = hasWon ? "after.joy" : "after.empty";
        Word.Text = Fold(decided ?? GetString(game.Own is null ? "game_score_final" : hasWon ? "game_won" : "game_lost"));
        Word.Foreground = new ImmutableSolidColorBrush(hasWon ? Tones.Paper : Tones.Wall(TeamUiUtils.GetTeamColor(told)).Tone(0.13, 0.61));
        (OwnEmblem.Source, OtherEmblem.Source) = (Nations.GetSign(told), Nations.GetSign(opponent));
        (OwnCity.Text, OtherCity.Text) = (Nations.GetName(told, opponent), Nations.GetName(opponent, told));
        (OwnScore.Text, OtherScore.Text) = hasWon
            ? (Figures.Whole(game.Score.GetWinnerScore()), Figures.Whole(game.Score.GetLoserScore()))
            : (Figures.Whole(game.Score.GetLoserScore()), Figures.Whole(game.Score.GetWinnerScore()));
        OwnScore.Opacity = OwnCity.Opacity = hasWon ? 1 : Faded;
        OtherScore.Opacity = OtherCity.Opacity = hasWon ? Faded : 1;

        ShowOwnGame(game);
        ShowBestGame(game, season);
        int margin = game.Score.GetWinnerScore() - game.Score.GetLoserScore();
        Crew.Show(told, game.GetMostSeen(told, season), hasWon ? margin : -margin, own is not null && told.ListPlayers.Contains(own) ? own : null);
        Board.Show(game.Score, told, opponent, game.Own is null ? null : game.Winner == game.Own, game.Where == PlayedGame.Stage.Street);
        Board.Fill().Watch();
    }

    public void ShowArticle(NewsArticle article, string day)
    {
        Article.Show(article, day);
        Article.IsVisible = true;
    }

    /// <summary>Two lines where they can be written larger than one. Figures stand alone.</summary>
    private static string Fold(string text)
    {
        int[] blanks = [.. text.Index().Where(letter => letter.Item == ' ').Select(letter => letter.Index)];
        int figures = Array.Find(blanks, blank => char.IsAsciiDigit(text[blank + 1]));
        IEnumerable<string> foldings = (figures > 0 ? [figures] : blanks).Select(blank => $"{text[..blank]}\n{text[(blank + 1)..]}");
        return foldings.Append(text).MaxBy(GetSize)!;

        static double GetSize(string folded) => Math.Min(folded.Contains('\n') ? HalfHeight : 1, FullLine / folded.Split('\n').Max(line => line.Length));
    }

    /// <summary>In one player's career his game comes first.</summary>
    private void ShowOwnGame(PlayedGame game)
    {
        string? id = Career.Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().GetPlayer()?.PlayerId : null;
        BasketballTeam team = game.Home.GetBasketballPlayerById(id) is null ? game.Visitor : game.Home;
        own = team.GetBasketballPlayerById(id);
        BasketGameStats? line = own is null ? null : game.Score.GetTeamStats(team.Id).GetValueOrDefault(own.Id);
        OwnGame.IsVisible = line is not null;
        if (own is not null && line is not null)
        {
            Look.SetTeamColor(OwnGame, GetColor(game, team));
            OwnGame.Show(GetString("box_score_own_game"), own, line);
        }
    }

    /// <summary>Nobody has to be introduced twice.</summary>
    private void ShowBestGame(PlayedGame game, BasketballSeason season)
    {
        KeyValuePair<string, BasketGameStats>? mvp = game.Score.GetGameMvp(game.Winner);
        best = game.Winner.GetBasketballPlayerById(mvp?.Key) ?? season.GetPlayerById(mvp?.Key);
        BestGame.IsVisible = best is not null && !(OwnGame.IsVisible && best.Id == own?.Id);
        if (best is not null && mvp is { Value: { } line })
        {
            Look.SetTeamColor(BestGame, GetColor(game, game.Winner));
            BestGame.IsShaded = OwnGame.IsVisible && game.Winner.ListPlayers.Contains(own!);
            BestGame.Show(GetString("box_score_game_mvp"), best, line);
        }
    }

    private static Color GetColor(PlayedGame game, BasketballTeam team)
    {
        (Color home, Color visitor) = MatchColors.Of(game.Home, game.Visitor);
        return team == game.Home ? home : visitor;
    }
}
