using Avalonia;

namespace Vexa.Desktop.Art;

/// <summary>
/// Shows somebody of the game: with the picture that the user chose for him, or with his drawn face. The operations answer whether
/// there is a portrait to show.
/// </summary>
public sealed class AvatarView : Portrait
{
    /// <summary>For rows of a list; the same as <see cref="SetPlayer(SportsPlayer?, SportsTeam?)"/>.</summary>
    public static readonly StyledProperty<SportsPlayer?> PlayerProperty = AvaloniaProperty.Register<AvatarView, SportsPlayer?>(nameof(Player));

    private const string PickedFolder = "npc/";
    private const string PortraitPrefix = "npc_portrait_";
    private const int UnknownAge = 27;

    /// <summary>Whom the view shows: a download that ends late must not cover somebody else.</summary>
    private string shownId = "";

    public SportsPlayer? Player
    {
        get => GetValue(PlayerProperty);
        set => SetValue(PlayerProperty, value);
    }

    /// <summary>A player as he is drawn, for rows that copy what they show.</summary>
    public static Person GetPerson(SportsPlayer player) => GetPerson(GetAvatar(player), player.id, player.IsFemale(), player.age);

    /// <summary>Dressed in the jersey of the given team, or of the one that he plays for.</summary>
    public bool SetPlayer(SportsPlayer? player, SportsTeam? team = null)
    {
        IsVisible = player is not null;
        if (player is null)
        {
            return false;
        }

        Team = team ?? FindTeam(player);
        ShowPlayer(GetAvatar(player), player.id, player.IsFemale(), player.age);
        return true;
    }

    public bool SetPlayer(MpVezoredPlayer player)
    {
        IsVisible = true;
        ShowPlayer(player.Avatar ?? "", player.EventId ?? player.Name, player.IsFemale(), UnknownAge);
        return true;
    }

    /// <summary>Without a portrait of his own the character is shown by the given picture, or as a silhouette.</summary>
    public bool SetNpc(INpc npc, Picture? defaultAvatar = null)
    {
        string avatar = npc.GetAvatar();
        if (avatar.Length == 0)
        {
            SetDefaultAvatar(defaultAvatar);
            return false;
        }

        Role role = npc.GetNpcType() == Npc.NpcType.Coach ? Role.Coach : Role.Staff;
        Person person = Person.FromPortraitName(GetName(avatar)) ?? new Person(npc.GetId(), npc.IsFemale(), UnknownAge, role);
        Show(person with { Role = role }, avatar, npc.GetId());
        return true;
    }

    public bool SetMyPlayerFriend(MyPlayerFriend friend)
    {
        IsVisible = friend.Avatar.Length > 0 && !friend.Avatar.StartsWith("http", StringComparison.Ordinal);
        if (IsVisible)
        {
            string name = GetName(friend.Avatar);
            Show(new Person(name, name.Contains("female", StringComparison.Ordinal), UnknownAge, Role.Player), "", friend.Id);
        }

        return IsVisible;
    }

    /// <summary>One of the game's own portraits, such as "default/npc_portrait_male_3".</summary>
    public bool LoadDefaultAvatar(string avatar)
    {
        if (Person.FromPortraitName(GetName(avatar)) is not { } person)
        {
            return false;
        }

        Show(person, "", avatar);
        return true;
    }

    public void SetDefaultAvatar(Picture? picture = null)
    {
        shownId = "";
        Person = null;
        Source = picture ?? new SilhouettePicture();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == PlayerProperty)
        {
            SetPlayer(Player);
        }
    }

    private void ShowPlayer(string avatar, string id, bool isFemale, int age) =>
        Show(GetPerson(avatar, id, isFemale, age), IsOwnPortrait(avatar) ? "" : avatar, id);

    /// <summary>A portrait picked from the game's own stays that face; one drawn by lot is a new face for every player.</summary>
    private static Person GetPerson(string avatar, string id, bool isFemale, int age) =>
        avatar.StartsWith(PickedFolder, StringComparison.Ordinal) && Person.FromPortraitName(GetName(avatar)) is { } picked
            ? picked with { Clothes = Clothes.Jersey }
            : new Person(IsOwnPortrait(avatar) ? $"{id}/{GetName(avatar)}" : id, isFemale, age, Role.Player);

    private static bool IsOwnPortrait(string avatar) => GetName(avatar).StartsWith(PortraitPrefix, StringComparison.Ordinal);

    private static string GetAvatar(SportsPlayer player) =>
        player.AvatarUrl is { Length: > 0 } own ? own : DataContainer.Instance.GetPlayerAvatar(player.id) ?? "";

    private void Show(Person person, string address, string id)
    {
        shownId = id;
        Person = person;
        Refresh();
        if (address.Length > 0 && !address.StartsWith(PortraitPrefix, StringComparison.Ordinal))
        {
            _ = ShowOwnPicture(address, id);
        }
    }

    private async Task ShowOwnPicture(string address, string id)
    {
        if (await CustomPictures.Instance.GetCustomAvatar(address, id) is { } picture && shownId == id)
        {
            Source = picture;
        }
    }

    private static string GetName(string avatar) => avatar[(avatar.LastIndexOf('/') + 1)..];

    private static BasketballTeam? FindTeam(SportsPlayer player) =>
        GameWorld.Current.IsBusy ? null : BasketballDataContainer.Instance.GetSeason()?.GetPlayerTeamById(player.id);
}
