using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Sends a blue cheer to a Rulquinel Fiskaren in the first turn of who went second.</summary>
public sealed class qBP06_049 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BlueAmber(card)];

    sealed class BlueAmber(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state)
        {
            var cheers = Controller.CheerDeck;
            if (cheers.Cards.Exists(Effects.IsBlueCheer)
                && VeskamemChoice.PickOne(Controller.Stage.All(), member => CardNames.Is(member, "Rulquinel Fiskaren"), Prompts.OwnMember) is { } member
                && Quiet.MayTake(cheers, Effects.IsBlueCheer, "Revela un cheer azul de tu cheer deck") is { } cheer)
            {
                CardChoice.Reveal([cheer]);
                Effects.AttachCheer(state, Controller, cheer, member);
            }
            Quiet.Shuffle(cheers, state);
        }
    }
}
