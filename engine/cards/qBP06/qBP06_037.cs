using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Returns red cheers to the cheer deck, and burns one to strike the front.</summary>
public sealed class qBP06_037 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new DateToTheShrine(card), new HopeYoullBeFullOfEnergyForever(card)];

    sealed class DateToTheShrine(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            for (var i = 0; i < 2 && Quiet.Take(Controller.Archive, Effects.IsRedCheer, Prompts.ArchiveCard) is { } cheer; i++) Controller.CheerDeck.PlaceOnBottom(cheer);
        }
    }

    sealed class HopeYoullBeFullOfEnergyForever(CardInstance card) : BurningStrike(card, "Hope You'll Be Full of Energy Forever...", 30);
}
