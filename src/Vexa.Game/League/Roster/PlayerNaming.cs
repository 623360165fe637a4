using System.Globalization;

namespace Vexa.Game.League;

/// <summary>What a user may call a player, and how he may look.</summary>
public static class PlayerNaming
{
    private const int LeastLength = 2;
    private const int MostLength = 24;

    /// <summary>The fans give one to stars; who has one keeps it.</summary>
    public static bool CanHaveNickname(SportsPlayer player) =>
        !string.IsNullOrEmpty(player.Nickname) || player.PlayerLevel == SportsPlayer.PlayerLevelAllStar;

    /// <summary>Neither too short nor too long; he needs no nickname.</summary>
    public static bool CanBeCalled(string name, string nickname) =>
        Strings.CleanInput(name).Length is >= LeastLength and <= MostLength && Strings.CleanInput(nickname).Length <= MostLength;

    /// <summary>A name that is too short or too long changes nothing. An entry that is no shirt number leaves the number as it is.</summary>
    public static bool Rename(SportsPlayer player, string name, string nickname, string jersey)
    {
        if (!CanBeCalled(name, nickname))
        {
            return false;
        }

        if (Strings.CleanInput(name) is var chosen && chosen != player.Name)
        {
            GiveName(player, chosen);
            player.HasChosenName = true;
        }

        player.Nickname = Strings.CleanInput(nickname);
        if (ReadNumber(jersey) is { } number)
        {
            GiveNumber(player, number);
        }

        return true;
    }

    /// <summary>A name that brings a first name along also takes the place of his first name: where that is shown, he would have two.</summary>
    public static void GiveName(SportsPlayer player, string name)
    {
        player.Name = name;
        if (name.Contains(' '))
        {
            player.FirstName = "";
        }
    }

    /// <summary>A teammate who wears it gets another one.</summary>
    public static void GiveNumber(SportsPlayer player, int number)
    {
        Career.Season?.Teams.FirstOrDefault(team => team.HasPlayer(player))?.GiveUpNumber(number);
        player.JerseyNumber = number;
    }

    /// <summary>Whether he is given a number that his club has retired. Who has worn it since before may keep it.</summary>
    public static bool IsNumberRetired(SportsPlayer player, string jersey) =>
        ReadNumber(jersey) is { } number
        && number != player.JerseyNumber
        && Career.Team.Players.Contains(player)
        && RetiredNumbers.ListNumbers(Career.Team).Contains(number);

    /// <summary>Nothing brings the drawn face back. Answers whether the address may be used.</summary>
    public static bool ChangePicture(SportsPlayer player, string address)
    {
        if (address.Length == 0)
        {
            player.AvatarUrl = null;
            DataContainer.Instance.RemoveAvatar(player.Id);
            return true;
        }

        if (!RegexUtilities.ValidateImageUrl(address))
        {
            return false;
        }

        // A picture that he brought along himself would go before it.
        player.AvatarUrl = null;
        DataContainer.Instance.AddNewAvatar(player.Id, address, true, true);
        return true;
    }

    private static int? ReadNumber(string jersey) =>
        jersey.Length is 1 or 2 && int.TryParse(jersey, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : null;
}
