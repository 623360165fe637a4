/*
 * Brings the shared ProdigyEngine to one of three points in a character's life. Expect imports a
 * null save, while Raise creates a schoolboy on day 0 and on later days sends him through
 * university, a summer and 23 games.
 */
namespace Vexa.Desktop.Tests;

/// <summary>Somebody who has played for some years.</summary>
internal static class SampleProdigy
{
    private const int Games = 23;

    private static ProdigyEngine Engine => ProdigyEngine.GetInstance();

    public static INavigationArgs? Expect()
    {
        Engine.ImportGameSave(null);
        return null;
    }

    /// <summary>On the first day he is at school; later he goes to university, and his name is known.</summary>
    public static INavigationArgs? Raise()
    {
        if (Engine.GetCharacter() is null)
        {
            Engine.CreateCharacter(0, "Nico", "Varela", FaceText.Write(Casting.GetFace(new Person("Nico Varela", false, 17, Role.Player))));
        }

        // Applies only while the character is at level 0, so one who has moved on is left as he
        // is.
        if (BasketballDataContainer.Instance.GetSeason()!.CurrentDay > 0 && Engine.GetCharacter() is { Level: 0 } character)
        {
            Engine.GoToUniversity(character, ProdigyEngine.DrawUniversities()[0]);
            Engine.SpendSummer(character, Engine.DrawSummers(character)[0]);
            (character.Skill1, character.Skill2, character.Skill3, character.Skill4) = (59, 31, 68, 43);
            (character.LevelConfidence, character.LevelMorale, character.LoveLevel, character.Popularity) = (8, 10, 4, 64);
            character.ListPersonalityTraits.AddRange(["stubborn", "leader"]);
            character.AddProdigyPoints(412);
            foreach (string id in new[] { "bat_32", "hat_11", "glove_21", "glove_42" })
            {
                // Items are owned before two of them are equipped below; the gloves stay in the
                // bag.
                character.ListOwnedItemsId.Add(id);
            }

            Engine.EquipItem(character, Engine.ProdigyMetadata.GetEquipmentById("bat_32")!);
            Engine.EquipItem(character, Engine.ProdigyMetadata.GetEquipmentById("hat_11")!);
            for (int game = 0; game < Games; game++)
            {
                Engine.SimulateGame(character);
            }

            // Set after the games, so that nothing the simulation does to the counter or the shop
            // remains.
            character.GamesSinceLastPotentialEvent = 0;
            character.ListShopItemsId = ["bat_12", "glove_32", "hat_02", "hat_21", "bat_41"];
        }

        return null;
    }
}
