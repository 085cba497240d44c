#include "engine/geometry.h"

Matrix Matrix::inverse() const {
    const float area = a * d - b * c;
    if (area == 0) return {0, 0, 0, 0, 0, 0};
    return {d / area,  -b / area, -c / area, a / area, (c * ty - d * tx) / area, (b * tx - a * ty) / area};
}
