#include "art/atlas.h"

#include <QDir>
#include <QFile>
#include <QFileInfo>
#include <QPainter>
#include <QSaveFile>
#include <QTextStream>
#include <algorithm>
#include <numeric>
#include <set>

#include "art/parallel.h"
#include "art/recipe.h"

namespace Tessera::Art {

namespace {

constexpr int kPageLimit = 2048;
// Limit for icons. Screens show a few of many families, and reading a whole large page for each takes long.
constexpr int kIconPageLimit = 400;
// Pixels between two pictures on a page.
constexpr int kGap = 2;
// Transparent border that a trimmed picture keeps. Without it, the picture has jagged edges when it is
// rotated.
constexpr int kEdge = 2;

struct Drawn {
  const Picture* picture = nullptr;
  QImage image;
  QSize fullSize;
  QPoint cut;
  int page = 0;
  QPoint place;
};

// Pictures that share atlas pages.
struct Family {
  QString name;
  QByteArray stamp;
  std::vector<Drawn> pictures;
  std::vector<QSize> pages;
  // Whether the family is a single picture without transparent pixels, such as a landscape. Its page is saved
  // as a JPEG.
  bool isScene = false;

  QString FileName(size_t page) const {
    return QString(name).replace('/', '.') + (page ? "-" + QString::number(page) : "") +
           (isScene ? ".jpg" : ".webp");
  }
};

struct Packing {
  std::vector<QSize> pages;
  std::vector<int> pageOf;
  std::vector<QPoint> places;

  // Fewer pages are better than smaller ones, because pictures that are shown together should share a page.
  bool IsBetterThan(const Packing& other) const {
    return std::pair(pages.size(), Area()) < std::pair(other.pages.size(), other.Area());
  }
  int64_t Area() const {
    int64_t area = 0;
    for (QSize page : pages) area += int64_t(page.width()) * page.height();
    return area;
  }
};

Drawn Draw(const Picture& picture) {
  Drawn drawn{&picture, picture.draw().convertToFormat(QImage::Format_ARGB32_Premultiplied)};
  if (drawn.image.isNull()) qFatal("art: %s has no pixels", qPrintable(picture.name));
  drawn.fullSize = drawn.image.size();
  if (picture.trim) {
    const QRect area = VisibleArea(drawn.image).adjusted(-kEdge, -kEdge, kEdge, kEdge);
    drawn.cut = area.topLeft();
    drawn.image = drawn.image.copy(area);
  }
  if (drawn.image.width() > kPageLimit || drawn.image.height() > kPageLimit)
    qFatal("art: %s is larger than a page", qPrintable(picture.name));
  return drawn;
}

// Places the pictures in rows, the tallest first, on pages at most `width` pixels wide and `height` high.
// A page is higher only if one of its pictures is.
Packing PackedInRows(const std::vector<Drawn>& pictures, const std::vector<size_t>& byHeight, int width,
                     int height) {
  Packing result{{QSize(0, 0)}, std::vector<int>(pictures.size()), std::vector<QPoint>(pictures.size())};
  int x = 0, y = 0, rowHeight = 0;
  for (size_t index : byHeight) {
    const QSize size = pictures[index].image.size();
    if (x > 0 && x + size.width() > width) {
      x = 0;
      y += rowHeight + kGap;
      rowHeight = 0;
    }
    if (y > 0 && y + size.height() > height) {
      result.pages.emplace_back(0, 0);
      x = y = rowHeight = 0;
    }
    result.pageOf[index] = int(result.pages.size()) - 1;
    result.places[index] = QPoint(x, y);
    result.pages.back() = result.pages.back().expandedTo(QSize(x + size.width(), y + size.height()));
    rowHeight = std::max(rowHeight, size.height());
    x += size.width() + kGap;
  }
  return result;
}

bool IsOpaque(const QImage& image) {
  for (int y = 0; y < image.height(); ++y) {
    const auto* line = reinterpret_cast<const QRgb*>(image.constScanLine(y));
    if (!std::all_of(line, line + image.width(), [](QRgb pixel) { return qAlpha(pixel) == 255; }))
      return false;
  }
  return true;
}

void Pack(Family& family) {
  std::vector<size_t> byHeight(family.pictures.size());
  std::iota(byHeight.begin(), byHeight.end(), size_t(0));
  std::ranges::stable_sort(byHeight, std::greater(),
                           [&](size_t i) { return family.pictures[i].image.height(); });
  int widest = 1;
  for (const Drawn& drawn : family.pictures) widest = std::max(widest, drawn.image.width());
  const int limit = family.name.startsWith("Icons_") ? kIconPageLimit : kPageLimit;
  Packing best = PackedInRows(family.pictures, byHeight, std::max(widest, limit), limit);
  for (int width = widest; width < limit; width += 32) {
    Packing other = PackedInRows(family.pictures, byHeight, width, limit);
    if (other.IsBetterThan(best)) best = std::move(other);
  }
  family.pages = best.pages;
  family.isScene = family.pictures.size() == 1 && IsOpaque(family.pictures[0].image);
  for (size_t i = 0; i < family.pictures.size(); ++i) {
    family.pictures[i].page = best.pageOf[i];
    family.pictures[i].place = best.places[i];
  }
}

// Rounds colours to steps that are hardly visible, because the pages then take less disk space.
QImage Rounded(QImage page) {
  constexpr int kColourSteps = 47, kFaintColourSteps = 31, kAlphaSteps = 63;
  const auto round = [](int value, int steps) {
    const int step = (value * steps + 127) / 255;
    return (step * 255 + steps / 2) / steps;
  };
  page.convertTo(QImage::Format_ARGB32);
  for (int y = 0; y < page.height(); ++y) {
    auto* line = reinterpret_cast<QRgb*>(page.scanLine(y));
    for (int x = 0; x < page.width(); ++x) {
      const int steps = qAlpha(line[x]) < 128 ? kFaintColourSteps : kColourSteps;
      line[x] = qRgba(round(qRed(line[x]), steps), round(qGreen(line[x]), steps),
                      round(qBlue(line[x]), steps), round(qAlpha(line[x]), kAlphaSteps));
    }
  }
  return page;
}

bool SavePage(const Family& family, size_t number, const QDir& folder) {
  QImage page(family.pages[number], QImage::Format_ARGB32_Premultiplied);
  page.fill(Qt::transparent);
  QPainter painter(&page);
  for (const Drawn& drawn : family.pictures)
    if (drawn.page == int(number)) painter.drawImage(drawn.place, drawn.image);
  painter.end();
  QSaveFile file(folder.filePath(family.FileName(number)));
  if (!file.open(QIODevice::WriteOnly)) return false;
  // Families with nine-patches aren't rounded: their gradients are stretched, which would make the steps
  // visible.
  const bool isStretched = std::ranges::any_of(
      family.pictures, [](const Drawn& drawn) { return !drawn.picture->border.isNull(); });
  // At quality 100, Qt saves WebP files without loss.
  const bool saved = family.isScene ? page.save(&file, "JPG", 90)
                                    : (isStretched ? page : Rounded(page)).save(&file, "WEBP", 100);
  return saved && file.commit();
}

// The file with the family's part of the index. It begins with the stamp of the family's sources
// and counts pages from 0.
QString PartFile(const QDir& folder, const QString& family) {
  return folder.filePath(QString(family).replace('/', '.') + ".part");
}

bool SavePart(const Family& family, const QDir& folder) {
  QSaveFile file(PartFile(folder, family.name));
  if (!file.open(QIODevice::WriteOnly)) return false;
  QTextStream part(&file);
  part << "stamp " << family.stamp << '\n';
  for (size_t i = 0; i < family.pages.size(); ++i)
    part << "page " << family.pages[i].width() << ' ' << family.pages[i].height() << ' ' << family.FileName(i)
         << ' ' << family.name << '\n';
  for (const Drawn& drawn : family.pictures) {
    const Picture& picture = *drawn.picture;
    const QPointF origin = picture.origin - drawn.cut;
    const QMargins& border = picture.border;
    part << "picture " << drawn.page << ' ' << drawn.place.x() << ' ' << drawn.place.y() << ' '
         << drawn.image.width() << ' ' << drawn.image.height() << ' ' << origin.x() << ' ' << origin.y()
         << ' ' << picture.scale << ' ' << border.left() << ' ' << border.top() << ' ' << border.right()
         << ' ' << border.bottom() << ' ' << drawn.fullSize.width() << ' ' << drawn.fullSize.height() << ' '
         << drawn.cut.x() << ' ' << drawn.cut.y() << ' ' << picture.name << '\n';
  }
  part.flush();
  return file.commit();
}

bool SaveFamily(const Family& family, const QDir& folder) {
  // Removes the old part file first. Otherwise, after an interruption, it would describe pages that have
  // changed.
  QFile::remove(PartFile(folder, family.name));
  for (size_t page = 0; page < family.pages.size(); ++page)
    if (!SavePage(family, page, folder)) return false;
  return SavePart(family, folder);
}

QStringList PartLines(const QDir& folder, const QString& family) {
  QFile file(PartFile(folder, family));
  if (!file.open(QIODevice::ReadOnly)) return {};
  return QString::fromUtf8(file.readAll()).split('\n', Qt::SkipEmptyParts);
}

bool IsFresh(const QDir& folder, const QString& family, const QByteArray& stamp) {
  const QStringList part = PartLines(folder, family);
  if (part.isEmpty() || part[0] != "stamp " + stamp) return false;
  return std::ranges::all_of(part, [&](const QString& line) {
    return !line.startsWith("page ") || folder.exists(line.section(' ', 3, 3));
  });
}

// Draws and saves the families, one at a time on each thread. All pictures together would need more than a
// gigabyte of memory, and after an interruption the saved families needn't be drawn again.
bool DrawFamilies(const Catalogue& catalogue, std::vector<Family>& families, const QDir& folder) {
  std::map<QString, Family*> byName;
  for (Family& family : families) byName[family.name] = &family;
  for (const Picture& picture : catalogue)
    if (const auto family = byName.find(picture.family); family != byName.end())
      family->second->pictures.push_back({&picture});
  std::atomic<bool> saved = true;
  InParallel(families.size(), [&](size_t i) {
    Family& family = families[i];
    for (Drawn& drawn : family.pictures) drawn = Draw(*drawn.picture);
    Pack(family);
    if (!SaveFamily(family, folder)) saved = false;
    family.pictures.clear();
  });
  return saved;
}

bool SaveIndex(const std::map<QString, QByteArray>& stamps, const QDir& folder) {
  QSaveFile file(folder.filePath("index.txt"));
  if (!file.open(QIODevice::WriteOnly)) return false;
  QString pages, pictures;
  int pageCount = 0;
  for (const auto& [family, stamp] : stamps) {
    const int firstPage = pageCount;
    for (const QString& line : PartLines(folder, family)) {
      if (line.startsWith("page ")) {
        pages += line + '\n';
        ++pageCount;
      } else if (line.startsWith("picture ")) {
        pictures += QString("picture %1 ").arg(line.section(' ', 1, 1).toInt() + firstPage) +
                    line.section(' ', 2) + '\n';
      }
    }
  }
  file.write((pages + pictures).toUtf8());
  return file.commit();
}

// Whether index.txt may be overwritten: it is missing, empty or made by this program.
bool CanOverwriteIndex(const QDir& folder) {
  QFile index(folder.filePath("index.txt"));
  return !index.open(QIODevice::ReadOnly) || index.size() == 0 || index.peek(5) == "page ";
}

// The family's part file and the pages it names. Empty if there is no part file, or if another program made
// it.
std::set<QString> FilesOf(const QDir& folder, const QString& family) {
  const QStringList part = PartLines(folder, family);
  if (part.isEmpty() || !part[0].startsWith("stamp ")) return {};
  std::set<QString> files{QFileInfo(PartFile(folder, family)).fileName()};
  for (const QString& line : part)
    if (line.startsWith("page ")) files.insert(line.section(' ', 3, 3));
  return files;
}

// This program's part files in the folder, and the pages that they name. No other files may be removed.
std::set<QString> MadeFiles(const QDir& folder) {
  std::set<QString> files;
  for (const QString& part : folder.entryList({"*.part"}, QDir::Files))
    files.merge(FilesOf(folder, QFileInfo(part).completeBaseName()));
  return files;
}

// Removes the files in `made` that no family uses any more.
void RemoveOld(std::set<QString> made, const std::map<QString, QByteArray>& stamps, const QDir& folder) {
  for (const auto& [family, stamp] : stamps)
    for (const QString& name : FilesOf(folder, family)) made.erase(name);
  for (const QString& name : made) QFile::remove(folder.filePath(name));
}

}  // namespace

bool BuildAtlas(const Catalogue& catalogue, const std::map<QString, QByteArray>& stamps,
                const QString& folderPath) {
  const QDir folder(folderPath);
  if (!folder.mkpath(".") || !CanOverwriteIndex(folder)) return false;
  const std::set<QString> made = MadeFiles(folder);
  std::vector<Family> changed;
  for (const auto& [family, stamp] : stamps)
    if (!IsFresh(folder, family, stamp)) changed.push_back({family, stamp});
  if (!DrawFamilies(catalogue, changed, folder) || !SaveIndex(stamps, folder)) return false;
  RemoveOld(made, stamps, folder);
  return true;
}

}  // namespace Tessera::Art
