#include "art/sources.h"

#include <QCryptographicHash>
#include <QDir>
#include <QDirIterator>
#include <QFile>
#include <QRegularExpression>
#include <set>
#include <vector>

namespace Tessera::Art {

namespace {

QByteArray Read(const QString& file) {
  QFile source(QDir(SOURCE_FOLDER).filePath(file));
  return source.open(QIODevice::ReadOnly) ? source.readAll() : QByteArray();
}

}  // namespace

QByteArray SourceStamp(const QString& subject) {
  const QDir root(SOURCE_FOLDER);
  std::vector<QString> open{"art/atlas.cpp"};
  for (QDirIterator files(root.filePath("art/" + subject), QDir::Files, QDirIterator::Subdirectories);
       files.hasNext();)
    open.push_back(root.relativeFilePath(files.next()));

  std::set<QString> known(open.begin(), open.end());
  const auto add = [&](const QString& file) {
    if (QFile::exists(root.filePath(file)) && known.insert(file).second) open.push_back(file);
  };
  static const QRegularExpression include("#include \"(art/[^\"]+)\\.h\"");
  while (!open.empty()) {
    const QString text = Read(open.back());
    open.pop_back();
    for (auto found = include.globalMatch(text); found.hasNext();) {
      const QString name = found.next().captured(1);
      add(name + ".h");
      add(name + ".cpp");
      // The functions of a header without a .cpp of its own, such as banners/scenes.h, can be in any source
      // of its folder.
      const QDir folder(root.filePath(name.section('/', 0, -2)));
      if (name.count('/') < 2 || QFile::exists(root.filePath(name + ".cpp"))) continue;
      for (const QString& source : folder.entryList({"*.cpp"}, QDir::Files))
        add(root.relativeFilePath(folder.filePath(source)));
    }
  }

  QCryptographicHash stamp(QCryptographicHash::Sha1);
  for (const QString& file : known) stamp.addData(Read(file));
  return stamp.result().toHex();
}

}  // namespace Tessera::Art
