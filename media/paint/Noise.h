// Random patterns and numbers, which are the same in every run.
#pragma once

#include <random>

namespace art {

double noise(double x, double y, int seed = 0);                          // smooth hills, 0 to 1
// Several layers of noise, for clouds, stone and water.
double fractalNoise(double x, double y, int octaves = 5, int seed = 0);

// A pattern of irregular pieces, like broken glass. There is one piece for each square of a grid. Each place belongs to
// the piece whose middle point is nearest.
struct Shard {
    double x, y;    // the place, measured from the shard's middle point
    double chance;  // a random number from 0 to 1, the same all over the shard
    double edge;    // how much farther the middle point of the next piece is; 0 on the border between two pieces
};

Shard shardAt(double x, double y, int seed = 0);

class SeededRandom {
public:
    explicit SeededRandom(int seed) : source(static_cast<unsigned>(seed)) {}
    double between(double low, double high) { return low + (high - low) * unit(source); }

private:
    std::mt19937 source;
    std::uniform_real_distribution<double> unit{0, 1};
};

}  // namespace art
