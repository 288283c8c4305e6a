using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Turns a cheer of the cheer deck into a bandage.</summary>
public sealed class qBP03_017 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Prepare(card)];

    sealed class Prepare(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "Nabrunek Yobrevan");

        public override void Resolve(GameState state)
        {
            if (PaysTopCheer(helps: Controller.Stage.All().Any(IsHurt)))
                Effects.Heal(state, Controller, VeskamemChoice.PickOne(Controller.Stage.All(), IsHurt, Prompts.OwnMember), 10);
        }

        static bool IsHurt(VeskamemStack member) => member.DamageTaken > 0;
    }
}
