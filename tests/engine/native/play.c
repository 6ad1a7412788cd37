/* Plays one match through libBrimwell and prints what the library tells at every step. */
#include <stdint.h>
#include <stdio.h>
#include <string.h>

void BW_Initialize(const int32_t *rules, uint32_t seed);
void BW_Release(void);
int32_t BW_GetGameState(void);
int32_t BW_GetActions(uint64_t *actions);
void BW_MakeAction(uint64_t action);
void *BW_GetRules(void *rules);
uint32_t BW_GetSeed(void);
int32_t BW_GetGameLength(void);
int32_t BW_GetPlayerToMove(void);
int32_t BW_GetOya(void);
int32_t BW_GetKoiPlayer(void);
int32_t BW_GetDrawSize(void);
int32_t BW_GetDrawTop(void);
uint64_t BW_GetTableCards(void);
uint64_t BW_GetHand(int32_t seat);
uint64_t BW_GetCaptured(int32_t seat);
int32_t BW_GetCurrentRound(void);
int32_t BW_GetScore(int32_t round, int32_t seat);
void BW_GetScoreDetails(void *details);
uint64_t BW_SelectAction(int32_t playouts, int32_t min, int32_t max, int32_t slope);
void BW_GetSeedEvaluation(const int32_t *rules, uint32_t seed, int32_t playouts, void *evaluation);
int32_t BWE_CountPoints(uint64_t cards);

static uint64_t checksum(const unsigned char *bytes, int count)
{
    uint64_t sum = 14695981039346656037u;
    for (int i = 0; i < count; i++) sum = (sum ^ bytes[i]) * 1099511628211u;
    return sum;
}

static void describe(void)
{
    printf("%d %u %d ", BW_GetGameState(), BW_GetSeed(), BW_GetGameLength());
    printf("%d %d %d ", BW_GetPlayerToMove(), BW_GetOya(), BW_GetKoiPlayer());
    printf("%d %d %llu %d", BW_GetDrawSize(), BW_GetDrawTop(), (unsigned long long)BW_GetTableCards(), BW_GetCurrentRound());
    for (int seat = 0; seat < 2; seat++)
        printf(" %llu %llu %d", (unsigned long long)BW_GetHand(seat), (unsigned long long)BW_GetCaptured(seat), BW_GetScore(BW_GetCurrentRound(), seat));
    uint64_t actions[48];
    int count = BW_GetActions(actions);
    for (int i = 0; i < count; i++) printf(" %llu", (unsigned long long)actions[i]);
    unsigned char details[468];
    BW_GetScoreDetails(details);
    printf(" %llu\n", (unsigned long long)checksum(details, sizeof details));
}

int main(int argc, char **argv)
{
    int32_t rules[158], back[158];
    FILE *file = argc == 2 ? fopen(argv[1], "rb") : NULL;
    if (!file || fread(rules, sizeof rules, 1, file) != 1) return 1;
    fclose(file);

    BW_Initialize(NULL, 1);
    BW_GetScoreDetails(NULL);
    if (BW_GetActions(NULL) != 0 || BW_GetRules(NULL) != NULL || BWE_CountPoints(0xF) != 27) return 2;

    unsigned char evaluation[512] = {0};
    BW_GetSeedEvaluation(rules, 5, 10, evaluation);
    printf("%llu\n", (unsigned long long)checksum(evaluation, sizeof evaluation));

    BW_Initialize(rules, 5);
    if (BW_GetRules(back) != back || memcmp(rules, back, sizeof rules)) return 3;
    for (describe(); BW_GetGameState() != 5; describe()) BW_MakeAction(BW_SelectAction(20, 0, 0, 0));
    BW_Release();
    return 0;
}
